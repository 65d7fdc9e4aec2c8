import { storedFiles } from './files';
import { nativeModules } from './nativeModules';

class FileSystemFile {
  constructor(readonly uri: string) {}

  validatePath() {}

  get exists() {
    return storedFiles.has(this.uri);
  }

  get size() {
    return storedFiles.get(this.uri)?.length ?? null;
  }

  /** Each is newer than those that were stored before it. */
  get modificationTime() {
    return [...storedFiles.keys()].indexOf(this.uri);
  }

  create() {
    storedFiles.delete(this.uri);
    storedFiles.set(this.uri, '');
  }

  delete() {
    storedFiles.delete(this.uri);
  }
}

class FileSystemDirectory {
  constructor(readonly uri: string) {}

  validatePath() {}

  get exists() {
    return this.listAsRecords().length > 0;
  }

  listAsRecords() {
    return [...storedFiles.keys()]
      .filter((uri) => uri.startsWith(`${this.uri}/`))
      .map((uri) => ({ uri, isDirectory: false }));
  }

  delete() {
    for (const { uri } of this.listAsRecords()) storedFiles.delete(uri);
  }
}

nativeModules.FileSystem = {
  cacheDirectory: 'file:///cache/',
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask: class {},
  FileSystemDownloadTask: class {},
  FileSystemWatcher: class {},
};
