import type { ImageRequireSource } from 'react-native';
import { ApplicationConstraints } from '../ApplicationConstraints';
import { colors } from '../colors';
import { fonts } from '../fonts';
import { images } from '../images';
import { textStyle } from '../textStyle';

const { constant } = ApplicationConstraints;

export class AvatarImageView {
  backgroundColor = colors.grayLighter;
  avatarImageBackgroundColor = colors.grayLighter;
  avatarImageActivityIndicatorColor = colors.primaryDarker;
  editImage = images.editFillCircleIcon;

  initialsTextStyle(fontSize: number) {
    return textStyle(colors.primaryDarker, fonts.medium, fontSize);
  }
}

export namespace AvatarImageView {
  export class Dimension {
    static readonly small = new Dimension(
      constant.x32,
      constant.x16,
      constant.x12,
      constant.x12,
      13,
    );
    static readonly medium = new Dimension(
      constant.x40,
      constant.x20,
      constant.x16,
      constant.x16,
      15,
    );
    static readonly big = new Dimension(constant.x50, constant.x25, constant.x18, constant.x18, 17);
    static readonly large = new Dimension(
      constant.x64,
      constant.x32,
      constant.x20,
      constant.x20,
      19,
    );

    constructor(
      readonly size: number,
      readonly borderRadius: number,
      readonly levelSize: number,
      readonly editSize: number,
      readonly initialsFontSize: number,
    ) {}
  }
}

export class LogoImageView {
  backgroundColor = colors.transparent;
}

export namespace LogoImageView {
  export class Style {
    constructor(
      readonly type: Style.Type,
      readonly color: Style.Color,
      readonly size: Style.Size,
    ) {}

    image(): ImageRequireSource {
      return this.color === Style.Color.white
        ? images.whiteLogoTextIcon
        : images.primaryLogoTextIcon;
    }

    height(): number {
      return HEIGHTS[this.size];
    }

    width(): number {
      return this.type === Style.Type.image ? this.height() : TEXT_WIDTHS[this.size];
    }
  }

  export namespace Style {
    export enum Type {
      image,
      imageText,
    }
    export enum Color {
      white,
      primary,
    }
    export enum Size {
      small,
      medium,
      big,
      large,
    }
  }

  const HEIGHTS = {
    [Style.Size.small]: constant.x32,
    [Style.Size.medium]: constant.x40,
    [Style.Size.big]: constant.x50,
    [Style.Size.large]: constant.x64,
  };
  const TEXT_WIDTHS = {
    [Style.Size.small]: constant.x100,
    [Style.Size.medium]: constant.x120,
    [Style.Size.big]: constant.x176,
    [Style.Size.large]: constant.x200,
  };
}
