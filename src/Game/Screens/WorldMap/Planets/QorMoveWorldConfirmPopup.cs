namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Asks before the map changes to the planets and back, or tells from which level on it does.</summary>
public class QorMoveWorldConfirmPopup : MapNotice
{
    const int LockedTitle = 2002401, LockedText = 2002402, ToPlanets = 2002403, ReturnText = 2002404, ToIsles = 2002405,
        ToOtherPlanet = 2002406, ToNamedPlanet = 2002420;

    const int LevelText = 800002076;

    public Label titleLabel, messageLabel;
    public CheckBox HidePopupCheckBox;
    public SceneObject PopupCheckBoxParent;
    public SceneObject[] AreaOpenButtons, AreaLockedButtons;

    Action move = () => { };
    bool isSkipOneShot;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <param name="fromWorld">The way leads between the isles and the planets, and not back from a planet's land.</param>
    public void Setup(bool isLock, bool goUnivers, bool fromWorld) =>
        Ask(isLock, Tables.GetText(!goUnivers ? ToIsles : fromWorld ? ToPlanets : ToOtherPlanet),
            goUnivers && !fromWorld ? () => Phases.StartPlanetAreaSelect(-1) : Phases.StartMoveWorld);

    /// <summary>Straight down to a planet.</summary>
    public void SetupToPlanet(bool isLock, int planetId) =>
        Ask(isLock, Tables.GetText(ToNamedPlanet).Put("%s", Tables.GetText(Tables.GetIntFromLabel("planet_datas", planetId, "planet_name"))),
            () => sManager.StageIconBaseMoveManager.TapEventStageList(planetId, 0));

    /// <summary>Asks whether to leave the planets for a stage on an isle.</summary>
    /// <param name="list">Where the stage was chosen.</param>
    internal void SetupToStage(int id, int subId, STAGE_PHASE list) =>
        Ask(isLock: false, Tables.GetText(ToIsles), () => sManager.StageIconBaseMoveManager.StartReturnWorldMap(id, subId, list));

    void Ask(bool isLock, string title, Action go)
    {
        move = go;
        if (!isLock && (isSkipOneShot || !Options.GetFrontierMoveWorldConfirm()))
        {
            isSkipOneShot = false;
            move();
            return;
        }
        titleLabel.Text = isLock ? Tables.GetText(LockedTitle) : title;
        messageLabel.Text = Tables.GetText(isLock ? LockedText : ReturnText).Replace("%d", Tables.GetText(LevelText));
        PopupCheckBoxParent.SetActive(!isLock);
        foreach (var button in AreaOpenButtons)
            button.SetActive(!isLock);
        foreach (var button in AreaLockedButtons)
            button.SetActive(isLock);
        HidePopupCheckBox.IsChecked = !Options.GetFrontierMoveWorldConfirm();
        Phases.ChangeStagePhase(STAGE_PHASE.MOVE_WORLD_POPUP, STAGE_PHASE.MOVE_WORLD_POPUP);
    }

    /// <summary>The tutorial has asked already.</summary>
    public void SetPopupSkip() => isSkipOneShot = true;

    public void TapOKButton() => Close(() =>
    {
        Phases.ReturnToMap();
        move();
    });

    public override void GoBack(TapBackButtonType type) => Close(Phases.ReturnToMap);

    public void OnTouchHidePopupCheckBox() => Options.SetFrontierMoveWorldConfirm(HidePopupCheckBox.IsChecked ? 0 : 1);

    /// <summary>
    /// The game comes back to the map as it was before the question. Whoever calls this leads there: if the card did it too, once it has slid out, a second
    /// announcement would open over the first.
    /// </summary>
    public void ClosePopupFromResume()
    {
        if (!Object.Active)
            return;
        sManager.UpdateMask(false);
        Close(() => { });
    }
}
