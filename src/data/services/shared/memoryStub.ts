/** What an operation answers where there is no cloud that could store a record. */
export function memoryStub<Model extends { uuid?: string }>(ModelClass: new () => Model): Model {
  const record = new ModelClass();
  record.uuid = 'testUuId';
  return record;
}
