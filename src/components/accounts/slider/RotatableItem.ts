import {Component, createRef} from 'react';
import type {NicknameLine} from './NicknameLine';
import type {TurningFace} from './TurningFace';

/**
 * A face that turns over and shows a nickname. Pass a copy of the bank's record, because records are changed in place:
 * the face is drawn again only when the content of its props has changed.
 */
export abstract class RotatableItem<Props extends object> extends Component<Props> {
  protected readonly face = createRef<TurningFace>();
  protected readonly names = createRef<NicknameLine>();

  override shouldComponentUpdate(next: Props) {
    return !showsTheSame(this.props, next);
  }

  isRotated = (): boolean => this.face.current?.state.rotated === true;
  rotateCard = () => this.face.current?.turnTo(true);
  rotateBackCard = () => this.face.current?.turnTo(false);

  setNicknameLoading = (loading: boolean) => this.names.current?.setLoading(loading);
  setNicknameValue = (nickname: string) => this.names.current?.setNicknameValue(nickname);
  animateNickname = () => this.names.current?.animate();
}

/** Compares the content; functions are ignored. */
export const showsTheSame = (props: object, next: object): boolean =>
  JSON.stringify(props) === JSON.stringify(next);
