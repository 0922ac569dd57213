/*
 * Declares the screen's entry points: its start, release and restart, the turning of the device,
 * the menu and the friend's status. Those marked override replace virtual members of the base
 * classes, so a caller that knows only the base type still lands here. The rest can be reached
 * only through QorStageSelect itself. Each one throws NotImplementedException and does not call
 * its base version.
 */
using System.Collections;

namespace Vantoria.Game.Screens.OlderMap;

// The screen itself: how it comes, makes way for the rooms above it, and comes back.
public partial class QorStageSelect
{
    public override void SceneInit() => throw new NotImplementedException();

    public override void SceneRelease() => throw new NotImplementedException();

    /// <summary>
    /// UIScr and StageIconBaseMoveController each have a ChangeScreenRotation of their own, without
    /// an argument. They are not overrides of this one, and a call here does not reach them.
    /// </summary>
    public override void ChangeScreenRotation(SCREEN_ACPECT acpect) => throw new NotImplementedException();

    public override void SceneReStart() => throw new NotImplementedException();

    public void UpdatePopUpCollider(bool state) => throw new NotImplementedException();

    public void UpdateStageObjectState(bool state) => throw new NotImplementedException();

    public void UpdateParamater() => throw new NotImplementedException();

    public void UpadteHelpButtonCampaignIcon(bool state) => throw new NotImplementedException();

    public void TapMenuOpenButton() => throw new NotImplementedException();

    public void TapMenuButton(SceneObject button) => throw new NotImplementedException();

    /// <summary>
    /// Of the two overloads this is the override, so a call through the base type with a name
    /// arrives here and not at the one that takes a SceneObject.
    /// </summary>
    public override void TapMenuButton(string name) => throw new NotImplementedException();

    public bool CheckOpen(string name) => throw new NotImplementedException();

    public void LVisnotEnough(CallBackType type) => throw new NotImplementedException();

    public void ChangeMenuButtonDraw(QorStageSelectUI.MENU_TYPE type) => throw new NotImplementedException();

    public IEnumerator ChangeAddingScene(SCENE scene) => throw new NotImplementedException();

    public void EraseStageSelectObject() => throw new NotImplementedException();

    public void DrawFriendStatus() => throw new NotImplementedException();

    /// <summary>
    /// The override takes a number, while the overload without an argument is a separate method;
    /// neither forwards to the other.
    /// </summary>
    public override void DrawFriendStatus(int cd) => throw new NotImplementedException();

    public void EraseFriendStatus() => throw new NotImplementedException();

    public IEnumerator ChangeLoginScene() => throw new NotImplementedException();
}
