/*
 * Runs the app's SQL on a real database file through an asynchronous interface. The app makes a
 * database, prepares a statement on it, runs it, and then takes the remaining rows from the
 * statement. All work passes through answer, which reports a refusal before it hands the error on,
 * so it is noted even if the app swallows it.
 */
import Database from 'libsql';
import type { Run } from '../run';

type Row = unknown[];

/**
 * Doubles inner quotes: it's becomes 'it''s'.
 */
const quoted = (value: string) => `'${value.replaceAll("'", "''")}'`;

/** Real SQLite on a real file: its locks are what a second connection meets on a phone. */
export function sqlite(run: Run, folder: string, onRefusal: (error: unknown) => void) {
  const answer = <Answer>(work: () => Answer) =>
    run.answer(work).catch((error) => {
      onRefusal(error);
      throw error;
    });

  class NativeDatabase {
    readonly connection: Database.Database;

    constructor(file: string) {
      // With no timeout, a locked database refuses at once.
      this.connection = new Database(file, { timeout: 0 });
      run.atEnd(() => this.close());
    }
    private close() {
      // The app may have closed it before the run ends, so a second call must do nothing.
      if (!this.connection.open) return;
      // A transaction cut off by the end of the run leaves nothing in the file.
      if (this.connection.inTransaction) this.connection.exec('ROLLBACK');
      this.connection.close();
    }
    initAsync = () => answer(() => {});
    closeAsync = () => answer(() => this.close());
    execAsync = (sql: string) => answer(() => void this.connection.exec(sql));
    prepareAsync = (statement: NativeStatement, sql: string) =>
      answer(() => {
        statement.sql = sql;
        statement.columns = this.connection
          .prepare(sql)
          .columns()
          .map(({ name }) => name);
      });
  }

  class NativeStatement {
    sql = '';
    columns: string[] = [];
    private rows: Row[] = [];

    runAsync = ({ connection }: NativeDatabase, bound: Record<string, string>) =>
      answer(() => {
        const values = Object.values(bound);
        // Having columns marks a query. Its first row goes out with the answer, the others wait
        // for stepAsync or getAllAsync.
        if (this.columns.length > 0) {
          this.rows = connection.prepare(this.sql).raw().all(values) as Row[];
          return { changes: 0, firstRowValues: this.rows.shift() ?? [] };
        }
        // As text: a refused statement of this binding would keep its lock, unlike a phone's.
        connection.exec(this.sql.replace(/\?/g, () => quoted(values.shift() ?? '')));
        const [[changes]] = connection.prepare('SELECT changes()').raw().all() as Row[];
        return { changes, firstRowValues: [] };
      });
    /**
     * Gives undefined once the rows are used up.
     */
    stepAsync = () => answer(() => this.rows.shift());
    getAllAsync = () => answer(() => this.rows);
    getColumnNamesAsync = () => answer(() => this.columns);
    // A method: by that, Expo's preset knows a class and leaves it unwrapped.
    finalizeAsync() {
      return answer(() => {});
    }
  }

  return {
    defaultDatabaseDirectory: folder,
    ensureDatabasePathExistsAsync: () => answer(() => {}),
    NativeDatabase,
    NativeStatement,
  };
}
