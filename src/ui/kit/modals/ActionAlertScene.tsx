import { Component, Fragment } from 'react';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fill } from '@/core/helpers/fill';
import { LoadingButton } from '../buttons/LoadingButton';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { AttributedText } from '../text/AttributedText';

const { constant } = ApplicationConstraints;

/** A card in the middle of the screen. Its buttons don't close it: their actions do. */
export class ActionAlertScene extends Component<ActionAlertScene.Props> {
  private readonly style = ComponentsStyle.instance.actionAlert();

  private readonly titleStyles = {
    [ActionAlertScene.ActionType.destructive]: this.style.destructiveActionStyle,
    [ActionAlertScene.ActionType.normal]: this.style.normalActionStyle,
    [ActionAlertScene.ActionType.cancel]: this.style.cancelActionStyle,
  };

  private renderTexts() {
    const { title, attributedTitle, message, attributedMessage } = this.props.model;
    return (
      <View style={styles.texts}>
        {title
          ? new AttributedText(title, this.style.titleStyle).textElement()
          : attributedTitle?.textElement()}
        <View style={styles.textSpace} />
        {message
          ? new AttributedText(message, this.style.messageStyle).textElement()
          : attributedMessage?.textElement()}
      </View>
    );
  }

  private renderAction(action: ActionAlertScene.Action, index: number) {
    const button = fill(new LoadingButton.Model(), {
      title: new AttributedText(action.title, this.titleStyles[action.type]),
      backgroundColor: this.style.actionBackgroundColor,
    });
    return (
      <Fragment key={index}>
        {index > 0 && (
          <View style={[styles.divider, { backgroundColor: this.style.separatorColor }]} />
        )}
        <LoadingButton
          model={button}
          accessibilityLabel={action.title}
          onPress={() => action.onPress()}
          style={styles.action}
        />
      </Fragment>
    );
  }

  override render() {
    const { image, actions } = this.props.model;
    return (
      <SafeAreaView style={[styles.screen, { backgroundColor: this.style.backgroundColor }]}>
        <View
          style={[
            styles.card,
            {
              backgroundColor: this.style.containerBackgroundColor,
              borderRadius: this.style.containerBorderRadius,
            },
          ]}
        >
          <View style={styles.top}>
            {image !== undefined && (
              <PictureView source={image} resizeMode="contain" style={styles.image} />
            )}
            {this.renderTexts()}
          </View>
          <View style={[styles.line, { backgroundColor: this.style.separatorColor }]} />
          {actions.length > 0 && (
            <View style={styles.actions}>
              {actions.map((action, index) => this.renderAction(action, index))}
            </View>
          )}
        </View>
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  card: { marginHorizontal: constant.x16, overflow: 'hidden' },
  top: { flexDirection: 'row', alignItems: 'center', margin: constant.x16 },
  image: { width: constant.x50, height: constant.x50, marginEnd: constant.x8 },
  texts: { flex: 1 },
  textSpace: { height: constant.x4 },
  line: { height: constant.xHairline, marginHorizontal: constant.x16 },
  actions: { flexDirection: 'row', justifyContent: 'center' },
  action: { flex: 1, height: constant.x44, marginHorizontal: constant.x16 },
  divider: { width: constant.xHairline, marginVertical: constant.x12 },
});

export namespace ActionAlertScene {
  export interface Props {
    model: Model;
  }

  export enum ActionType {
    destructive,
    normal,
    cancel,
  }

  export class Action {
    constructor(
      public type: ActionType,
      public onPress: () => void,
      public title: string,
    ) {}
  }

  export class Model {
    readonly title?: string;
    readonly message?: string;
    readonly attributedTitle?: AttributedText;
    readonly attributedMessage?: AttributedText;
    readonly actions: Action[] = [];
    readonly image?: ImageRequireSource;
  }
}
