import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {system} from '@/platform/system';
import {window} from '@/platform/window';
import {s} from '@/theme/styles';
import {BackItem} from './BackItem';
import {BankGradient} from './BankGradient';
import {controlName} from './controlNames';
import {widthOf} from './fitting';
import {moves} from './moves';
import {NavItem} from './NavItem';
import {Text} from './Text';

interface GradientNavBarProps {
  hideNavBar?: boolean;
  leftButton?: boolean;
  /** What `leftButton` does in place of leaving the scene. */
  onBack?: () => void;
  backCashCard?: boolean;
  leftMainButton?: boolean;
  textTitle?: string;
  styleTitle?: StyleProp<TextStyle>;
  /** Takes the place of the whole title. */
  renderLongTitle?: ReactNode;
  /** The bar's own style in place of its standard height, for a long title. */
  styleLongTitle?: StyleProp<ViewStyle>;
  /** What the screen offers at the right end, where it is none of the buttons below. */
  renderRightButton?: ReactNode;
  showLogin?: boolean;
  showAddFavorite?: boolean;
  showSkip?: boolean;
  skipTo?: () => void;
  change?: boolean;
}

/** How wide the title's line is, in font sizes of a title. */
const TITLE_LINE = 10;

/** The ends are as wide as each other. The right one reaches under the title, so that no long word is broken. */
const ends = {left: {width: '16%', zIndex: 3}, right: {width: '32%', marginLeft: '-16%', zIndex: 1}} as const;

/** The bar that screens draw at their top: back at the left, the title, what the screen offers at the right. */
export function GradientNavBar(props: GradientNavBarProps) {
  const {textTitle, styleTitle, renderLongTitle, styleLongTitle, skipTo} = props;
  if (props.hideNavBar) return null;

  const {login, change} = LocaleKeys.containers.navbar.buttom;
  const needsTwoLines = widthOf(textTitle) * window.textScale() > TITLE_LINE;
  const belowStatusBar = system.select({android: undefined, ios: s.pt3});
  return (
    <BankGradient style={[s.flx_row, (renderLongTitle && styleLongTitle) || s.h_navbar]}>
      <View style={[ends.left, s.jcc, s.aic, belowStatusBar]}>
        {props.leftButton && <BackItem onPress={props.onBack} />}
        {props.backCashCard && <BackItem onPress={() => moves.backToCashCardRoot()} />}
        {props.leftMainButton && <BackItem onPress={() => moves.popMain()} />}
      </View>
      <View style={[s.flx_i, {zIndex: 2, pointerEvents: 'box-none'}, s.jcc, s.aic, belowStatusBar]}>
        {renderLongTitle ?? (
          <Text
            role={textTitle ? 'heading' : undefined}
            numberOfLines={2}
            style={[s.f3, s.white, s.tc, styleTitle, needsTwoLines && s.f5]}
          >
            {textTitle}
          </Text>
        )}
      </View>
      <View style={[ends.right, s.jcc, s.aife, s.pr2, belowStatusBar]}>
        {props.renderRightButton}
        {props.showLogin && <NavItem text={translate(login)} textStyle={s.f5} onPress={() => moves.loginButton()} />}
        {props.showAddFavorite && (
          <NavItem
            aria-label={controlName('addFavorite')}
            imageSource={pictures.icoAdd}
            onPress={() => moves.addFavorite()}
          />
        )}
        {props.showSkip && <NavItem text="Skip" onPress={skipTo} />}
        {props.change && <NavItem text={translate(change)} textStyle={s.f5} />}
      </View>
    </BankGradient>
  );
}
