import { localizedTexts } from '@/localization/localizedTexts';

export class AuthenticationLocalization {
  static readonly instance = localizedTexts({
    messageText: 'Authentication.scene.message.text',
    facebookTitle: 'Authentication.scene.facebook.title',
    googleTitle: 'Authentication.scene.google.title',
    appleTitle: 'Authentication.scene.apple.title',
    registerTitle: 'Authentication.scene.register.title',
    loginMessage: 'Authentication.scene.login.message',
    loginTitle: 'Authentication.scene.login.title',
  });
}
