export enum CallableMethod {
  callableCreateUser = 'callableCreateUser',
  callableDeleteUser = 'callableDeleteUser',
  callableCreateLike = 'callableCreateLike',
  callableDeleteLike = 'callableDeleteLike',
}
