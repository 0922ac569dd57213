using System.Collections;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Older;

/// <summary>
/// The first dressing room: two mirrors, and one list of everything that can be worn. Things are put on at once; the server hears of them all
/// together when the player leaves, or the program rests.
/// </summary>
public class QorEquipScene : BorrowingRoom
{
    const int StatusTitle = 2095810, ListTitle = 2007001;

    public QorBackButton BackButton;
    public QorStatusScene StatusScene;
    public QorEquipChange EqipChange;
    public RoomFigure Figure;

    /// <summary>As the server knows it, or as the party screen has lent it.</summary>
    QorDeckInfo known = new();

    /// <summary>The last report of changes.</summary>
    ServerAnswer? report;

    /// <summary>Index of the deck.</summary>
    int index;

    /// <summary>The party screen tells the server itself.</summary>
    bool isParty;

    public enum SCENE_TYPE
    {
        STATUS = 0,
        CHANGE = 1,
    }

    public SCENE_TYPE SceneType { get; private set; }

    /// <summary>The deck with the player's changes.</summary>
    internal QorDeckInfo Deck { get; private set; } = new();

    /// <summary>Updates the worn items.</summary>
    public void UpdateStatus() => StatusScene.UpdateStatusScene();

    /// <summary>Opens the list of equipment for the tapped hook.</summary>
    public void TapChangeEquipButton(SceneObject hook)
    {
        if (IsBusy)
            return;
        Change(SCENE_TYPE.CHANGE);
        EqipChange.ChangeItemCategory((ITEM_CATEGORY)Array.FindIndex(StatusScene.Things, thing => thing.Object == hook));
    }

    protected override IEnumerator Prepare()
    {
        (isParty, var made, _) = Run.Handover.OpenLoft();
        index = isParty ? Run.Handover.SelectEquipChangeDeck : Math.Max(Run.SelectDeck - 1, 0);
        known = isParty ? Run.Handover.TempDeckInfo[index] : User.GetDeckInfo(index);
        if (known.WeaponID == 0)
            User.DressAnew(known);
        Deck = known.Copy();
        Change(SCENE_TYPE.STATUS);
        if (made != 0)
        {
            Change(SCENE_TYPE.CHANGE);
            EqipChange.ChangeItemCategory(ITEM_CATEGORY.WEAPON, made);
        }
        yield break;
    }

    protected override void GoBack()
    {
        if (EqipChange.IsMoving || StatusScene.GoBack())
            return;
        if (SceneType == SCENE_TYPE.CHANGE)
            Change(SCENE_TYPE.STATUS);
        else
            StartRoutine(TellAndLeave());
    }

    protected override void KeepChanges()
    {
        if (report is not { Done: false })
            Tell();
        base.KeepChanges();
    }

    void Change(SCENE_TYPE type)
    {
        SceneType = type;
        var isList = type == SCENE_TYPE.CHANGE;
        BackButton.SetTitleLabel(isList ? ListTitle : StatusTitle);
        foreach (var (part, isSeen) in (ReadOnlySpan<(SceneObject, bool)>)[(StatusScene.Object, !isList), (EqipChange.Object, isList)])
        {
            part.SetActive(isSeen);
            // The device may have been turned since it was last seen.
            part.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        }
        if (!isList)
            UpdateStatus();
        Rest();
    }

    /// <summary>Refused, everything stays as it is, and the player can try again.</summary>
    IEnumerator TellAndLeave()
    {
        if (Tell() is { } answer)
        {
            yield return answer;
            if (!answer.IsGranted)
                yield break;
        }
        Leave();
    }

    /// <returns>Null when there is nothing to tell the server.</returns>
    ServerAnswer? Tell()
    {
        if (isParty)
            Run.Handover.TempDeckInfo[index] = Deck;
        if (isParty || Deck.IsLike(known))
            return null;
        var told = Deck.Copy();
        return report = Ask(answer => QorNetWorkAPI.Instance.ChangeUserEquip(known, told, code =>
        {
            if (code == ErrorCode.s_OK)
            {
                User.SetDeckInfo(known = told, index);
                Rules.ChangeWorldMapBGM(false, told.PrincessAccesID, false);
            }
            answer(code);
        }));
    }
}
