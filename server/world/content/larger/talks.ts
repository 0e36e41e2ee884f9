/**
 * Raw wording for the programme of a very large event: talks, speakers' bios, longer titles,
 * repeated sessions and notes. Nothing is filled in here; whoever uses a line has to replace
 * `{topic}` and, in bios, `{first}`. Title and text of a talk belong together and need the same
 * topic. The topic has to be a plural noun, since the sentences go on with “them” and “they”, and
 * it must read well both at the start of a title and in mid-sentence. Subtitles bring their own
 * comma, colon or space, so they are appended to a title with nothing in between.
 */
export const talks: { title: string; text: string }[] = [
  {
    title: 'What {topic} Taught Us',
    text: 'We thought that we knew {topic}. Then we spent a year with them. This talk is the list of things we had to unlearn, in the order in which it hurt.',
  },
  {
    title: 'A Short History of {topic}',
    text: 'Somebody had to be first, and somebody had to be told that it would never work. Forty minutes about {topic}, the people behind them and two spectacular accidents.',
  },
  {
    title: '{topic}, Measured Properly',
    text: 'Most numbers about {topic} were copied from a single leaflet. We went out and counted. The result is smaller, stranger and a lot more useful.',
  },
  {
    title: 'Who Looks After {topic}?',
    text: 'Everybody uses them, and nobody is responsible. A portrait of the few who keep {topic} going, with their tricks, their wages and their telephone numbers.',
  },
  {
    title: 'The Trouble With {topic}',
    text: 'They are popular, they are everywhere, and they fail in the same three ways. An honest talk about {topic}, by somebody who still likes them.',
  },
  {
    title: '{topic} for Beginners',
    text: 'You have never worked with {topic}? Perfect. We start from zero, avoid all abbreviations, and finish with something that you can try on Monday.',
  },
  {
    title: 'How a Small Town Saved Its {topic}',
    text: 'The budget was gone and the decision was made. Then 900 people signed a letter. What happened to the {topic} afterwards is now being copied in eleven other towns.',
  },
  {
    title: 'Ten Years of {topic}: The Mistakes',
    text: 'Successes are easy to find. This is a guided tour through everything that went wrong with our {topic}, including the one mistake that we made twice.',
  },
  {
    title: 'Why Children Understand {topic} Better',
    text: 'We gave the same questions about {topic} to 40 experts and 40 eight-year-olds. The answers hang in the corridor. Guess which were shorter, and which were right.',
  },
  {
    title: '{topic} After Dark',
    text: 'At night the rules change. With recordings, photographs and a torch we follow {topic} from dusk to the first coffee of the morning.',
  },
  {
    title: 'Cheaper, Slower, Better: {topic} Again',
    text: 'The new version was faster, and people stopped using it. How we took {topic} back to what they had been good at, for a third of the price.',
  },
  {
    title: 'Everything Connected to {topic}',
    text: 'Pull at one end, and half of the city moves. A map of all that depends on {topic}, drawn live and with your help.',
  },
  {
    title: 'A Love Letter to {topic}',
    text: 'No statistics, no roadmap. Forty minutes of close attention to {topic}, and to the people who still send thank-you cards because of them.',
  },
  {
    title: 'What If We Had No {topic}?',
    text: 'For one week, a neighbourhood agreed to try. The diary of an experiment with {topic}, with three surprises and one divorce that was called off.',
  },
  {
    title: 'The Hidden Rules of {topic}',
    text: 'Nobody wrote them down, and everybody follows them. We found fourteen rules behind {topic}, and broke each of them once to see what would happen.',
  },
  {
    title: '{topic} in Numbers Nobody Asked For',
    text: 'How many, how old, how heavy, how loud? A cheerful data talk about {topic}, with charts that were knitted, baked and, in one case, planted.',
  },
  {
    title: 'From Sketch to Street: {topic}',
    text: 'Every drawer has a brilliant drawing in it. This is how ours got out: permits, prototypes, a very patient plumber, and 200 new {topic} by spring.',
  },
  {
    title: 'Listening to {topic}',
    text: 'Close your eyes. For the first ten minutes there is only sound. After that we explain what you heard, and why {topic} changed their tune in the last decade.',
  },
  {
    title: 'A Field Guide to {topic}',
    text: 'Shape, colour, habits, natural enemies. After this talk you will recognise {topic} from a moving train, and annoy your family with it.',
  },
  {
    title: 'Borrowed Ideas for {topic}',
    text: 'Beekeepers solved it in 1850, and pilots in 1960. A walk through other people’s good ideas, and what they do for {topic} today.',
  },
];

/** `{first}` is the speaker’s first name. */
export const bios = [
  '{first} has worked with {topic} since long before it was fashionable, and still takes notes by hand.',
  '{first} writes, teaches and argues about {topic}, preferably outdoors.',
  'After a decade in consulting, {first} changed sides and now looks after {topic}.',
  '{first} leads a small team that cares about {topic} more than is strictly reasonable.',
  '{first} came to {topic} by accident, through a broken bicycle and a helpful stranger.',
  'By day {first} studies {topic}. By night there is a brass band.',
  '{first} has visited {topic} in thirty countries and has a favourite in each.',
  '{first} publishes a letter about {topic} that 12,000 people read on Sundays.',
];

/** Somebody always needs a longer title. The organisers' form cuts it off after 140 letters. */
export const subtitles = [
  ', or How We Learned to Stop Counting, Start Listening and Finish a Ten-Year Project in One Very Long Weekend by the Sea',
  ': Lessons Learned, Lessons Forgotten and Lessons That Our Neighbours Had to Teach Us Twice, With Examples From Eleven Towns',
  ': A Practical Introduction',
  ', Part 1 of 2',
  ', Part 2 of 2',
  ' (Repeated by Popular Demand)',
];

/** What is on several times, in many rooms, under the same name or nearly the same. */
export const series = [
  'Office Hours',
  'Lightning Talks',
  'Project Meeting: {topic}',
  'Project Meeting (Newcomers Welcome): {topic}',
  'Meet the People Behind {topic}',
];

/**
 * One text for the whole series, so it has to suit every name in the list above. It has no
 * `{topic}` for that reason: `Office Hours` and `Lightning Talks` have no topic in their names,
 * and a placeholder here would tie them to one. It also speaks of no speaker, no length and no
 * room, which keeps it true when the same name is on several times.
 */
export const seriesText =
  'Come and go as you like. There is a table, a sign and somebody who knows the way.';

/**
 * What organisers add to a talk: some of it typed, some pasted from a web page with all its marks,
 * some of it a link that no line can hold.
 */
export const notes = [
  'Who should come: anybody who has ever had to explain {topic} to a minister, a plumber or a child. No previous knowledge is needed, but a certain stubbornness helps.',
  'Please bring a pencil. Paper, scissors and a great many {topic} are provided, and whatever you make is yours to keep.',
  'Learning objectives\n1. Tell three kinds of {topic} apart.\n2. Know whom to call.\n3. Know whom not to call.',
  '<p><strong>What you will take home</strong></p><ul><li>A checklist for {topic}</li><li>The telephone number of somebody who has done it before</li><li>Crumbs &amp; new friends</li></ul>',
  'This talk is in English. Live captions are available in the room, and a written summary follows within a week. If you need a seat near the door, a place for a wheelchair or a quiet corner, tell the team at the entrance: they are expecting you.',
  'In the first half we look at how {topic} are planned, paid for and inherited. In the second half we look at what happens instead. There are ten minutes for questions, and the speaker stays in the corridor afterwards until the coffee is gone.',
  'Slides and sources: https://papers.longwave.example/share/v2/open?folder=7f3a9c51e0b84d26a1c8e5f7092b6d34&signature=Zm9yLXRob3NlLXdoby1yZWFkLWxpbmtzLWxldHRlci1ieS1sZXR0ZXItaGVsbG8tYW5kLXdlbGNvbWU&lang=en',
  '<p>Warning: contains loud noises, one puppet and a photograph of {topic} in winter.<br><br><em>Not suitable for people in a hurry.</em></p>',
  'The work behind this talk was carried by four universities, two harbours and a bakery. It looked at {topic} in nineteen places over six years. Where the numbers disagree, both are shown. Where nobody wrote anything down, we asked the people who were there, and where they disagreed as well, we asked their mothers.',
  'Changed since the printed programme: new room, same speaker.',
];
