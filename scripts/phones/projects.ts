/*
 * Gathers the generated native projects into one object, so that checks can search them as plain
 * text. readProjects asks the autolinking tool which libraries each system links, then reads the
 * project files below `ios` and `android`. The paths are relative, so it has to run from the
 * folder that holds both. A text file that doesn't exist comes out empty and raises no error.
 */
import { execFile } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import type general from '../../builds/general.json';

/** A native library that is compiled into the app, and the folder with its sources. */
export type Library = { name: string; folder: string };

/**
 * A platform that is null gets no entry from linkedLibraries.
 */
type ReactNativeLinks = {
  dependencies: Record<
    string,
    { root: string; platforms: Record<string, { sourceDir?: string } | null> }
  >;
};
/**
 * A list that is absent counts as empty. A module with two projects becomes two libraries of one
 * name.
 */
type ExpoLinks = {
  modules: {
    packageName: string;
    projects?: { sourceDir: string }[];
    pods?: { podspecDir: string }[];
  }[];
};

/** A file's text; none where there is no such file. */
export const read = (...parts: string[]) =>
  existsSync(path.join(...parts)) ? readFileSync(path.join(...parts), 'utf8') : '';

/**
 * Joins the Swift and Objective-C files at any depth, so that one pattern can test a whole
 * library. Headers are left out. Unlike `read`, this throws where the folder doesn't exist.
 */
export const iosSourcesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.(swift|mm?)$/.test(entry.name))
    .map(({ parentPath, name }) => read(parentPath, name))
    .join('\n');

/** Asks what CocoaPods and Gradle ask. */
async function linkedLibraries(platform: 'ios' | 'android', build: string): Promise<Library[]> {
  // `env` replaces the whole environment, so the process's own is spread in before APP_BUILD is
  // set. A program that fails rejects the promise.
  async function ask<Answer>(question: string, about: string): Promise<Answer> {
    const { stdout } = await promisify(execFile)(
      'node_modules/.bin/expo-modules-autolinking',
      [question, '--platform', about, '--json'],
      { env: { ...process.env, APP_BUILD: build } },
    );
    return JSON.parse(stdout);
  }
  // The second question calls iOS `apple`; the first takes the name as it is.
  const [{ dependencies }, { modules }] = await Promise.all([
    ask<ReactNativeLinks>('react-native-config', platform),
    ask<ExpoLinks>('resolve', platform === 'ios' ? 'apple' : platform),
  ]);
  // A library that both answers name stands here twice.
  return [
    ...Object.entries(dependencies).flatMap(([name, { root, platforms }]) =>
      platforms[platform] ? { name, folder: platforms[platform].sourceDir ?? root } : [],
    ),
    ...modules.flatMap(({ packageName: name, projects = [], pods = [] }) => [
      ...projects.map(({ sourceDir }) => ({ name, folder: sourceDir })),
      ...pods.map(({ podspecDir }) => ({ name, folder: podspecDir })),
    ]),
  ];
}

/** What stands in `ios/` and `android/`, which were generated from the settings file `build`. */
export async function readProjects(build: string) {
  const settings: typeof general & { app: { googleServices?: object } } = JSON.parse(read(build));
  const [iosLibraries, androidLibraries] = await Promise.all([
    linkedLibraries('ios', build),
    linkedLibraries('android', build),
  ]);
  // The project's name is also its folder's: `Events.xcodeproj` leads to `ios/Events/Info.plist`.
  const xcodeProject = readdirSync('ios').find((name) => name.endsWith('.xcodeproj')) ?? '';
  const iosApp = path.parse(xcodeProject).name;
  // `com.example.events` becomes the folders `com/example/events`.
  const androidPackage = settings.app.androidPackageName.split('.');
  return {
    ...settings,
    ios: {
      libraries: iosLibraries,
      podfile: read('ios/Podfile'),
      podSettings: JSON.parse(read('ios/Podfile.properties.json')),
      project: read('ios', xcodeProject, 'project.pbxproj'),
      info: read('ios', iosApp, 'Info.plist'),
      entitlements: read('ios', iosApp, `${iosApp}.entitlements`),
      delegate: read('ios', iosApp, 'AppDelegate.swift'),
      googleServices: read('ios', iosApp, 'GoogleService-Info.plist'),
    },
    android: {
      libraries: androidLibraries,
      gradle: read('android/app/build.gradle'),
      manifest: read('android/app/src/main/AndroidManifest.xml'),
      application: read('android/app/src/main/java', ...androidPackage, 'MainApplication.kt'),
      activity: read('android/app/src/main/java', ...androidPackage, 'MainActivity.kt'),
      googleServices: read('android/app/google-services.json'),
    },
  };
}

export type Projects = Awaited<ReturnType<typeof readProjects>>;

/** Says what is wrong, fault by fault. */
export type Check = (projects: Projects) => Iterable<string>;
