import { AuthenticationService } from './AuthenticationService';

export class AuthenticationTask extends AuthenticationService {}
