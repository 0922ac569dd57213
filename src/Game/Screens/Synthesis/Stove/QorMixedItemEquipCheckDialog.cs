using System.Collections;
using System.Text.RegularExpressions;
using Vantoria.Game.Screens.Party.Members;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>
/// Asks whether the player wants to wear the new item. Evolution weapons are tried on in the loft, so for those the answer leads there.
/// </summary>
public partial class QorMixedItemEquipCheckDialog : SlidingDialog
{
    const int QuestionText = 4000230, WornText = 4000229;

    /// <summary>The screen in which it was made or upgraded.</summary>
    public RoomScreen qorMixedScene;
    public IconPlace ItemIcon;
    public Label Text, ItemName;

    /// <summary>What it would replace, and how the main effect would change; or whose weapon it is.</summary>
    public Label Worn;

    public QorMixedCheckItemParam Param;

    int item;
    Action? answered;

    static QorDeckInfo Deck => User.GetDeckInfo(Math.Max(Run.SelectDeck - 1, 0));

    ItemCategory Category => (ItemCategory)User.GetItemCategory(item);

    bool IsForCompanion => Category is >= ItemCategory.KAKUSEI_NPC_WEAPON_MIN and <= ItemCategory.KAKUSEI_NPC_WEAPON_MAX;

    bool MakesTaller => IsForCompanion || Category is >= ItemCategory.KAKUSEI_PLAYER_WEAPON_MIN and <= ItemCategory.KAKUSEI_PLAYER_WEAPON_MAX;

    /// <summary>The older training can't change weapons.</summary>
    static bool CanArm =>
        QorSceneManager.Instance.ScenePrefab.ElementAtOrDefault((int)SCENE.MEMBER_UPGRADE).Alive()?.Get<QorNPCUpgradeEquipScene>() != null;

    int Companion => Rules.ChangeTransJobIDtoNormalJobID((int)Category);

    DeckSlot Slot => new(User.GetEquipItemCategory(item, out var kind) ? kind : ITEM_CATEGORY.WEAPON);

    /// <summary>Skipped for items that can't be worn or are worn already.</summary>
    internal bool Offers(int thing)
    {
        item = thing;
        if (thing <= 0 || !User.GetEquipItemCategory(thing, out var kind) || Slot.In(Deck) == thing
            || Array.IndexOf(Deck.PrincessAccesID, thing) >= 0)
            return false;
        return kind != ITEM_CATEGORY.WEAPON
            || (IsForCompanion ? CanArm && User.GetItemInfo(Companion) != null : MakesTaller || User.GetItemInfo((int)Category) != null);
    }

    internal void Ask(int thing, Action answered)
    {
        (item, this.answered) = (thing, answered);
        ItemIcon.Show(item, User.GetItemLevel(item));
        ItemName.Text = Tables.GetItemNameFromID(item);
        Text.Text = Tables.GetText(QuestionText).Put("%s", Tables.GetItemNameFromID(item));
        Param.Show(item, ThingFacts.Of(item, User.GetItemInfo(item)));
        Worn.Text = IsForCompanion ? ThingFacts.OnlyFor(Companion) : Compare(Slot.In(Deck));
        Open();
    }

    string Compare(int worn)
    {
        if (worn <= 0)
            return "";
        var (old, made) = (MainEffect(worn), MainEffect(item));
        // Only numbers of the same effect can be compared.
        var change = old != made && Number().Replace(old, "") == Number().Replace(made, "") ? $"{old} → {Number().Match(made)}" : old;
        return Tables.GetText(WornText).Put("%s1", Tables.GetItemNameFromID(worn)).Put("%s2", change);

        static string MainEffect(int thing) => ThingFacts.Of(thing, User.GetItemInfo(thing)).FirstOrDefault(words => words != "") ?? "";
    }

    [GeneratedRegex(@"[+-]?\d+([.,]\d+)*%?")]
    private static partial Regex Number();

    public void TapOKButton()
    {
        if (!CanTap || qorMixedScene.IsBusy)
            return;
        if (!MakesTaller)
        {
            StartRoutine(Wear());
            return;
        }
        if (IsForCompanion && !Rules.CheckLevelLimit(item, User.GetItemLevel(Companion)))
        {
            QorNPCEquipChange.SayTooYoung(item);
            Close();
            return;
        }
        if (IsForCompanion)
            Run.Handover.Arm(Companion);
        else
            Run.Handover.WearWhatWasMade((int)Category, item);
        isDisableBtn = true;
        qorMixedScene.Leave();
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }

    protected override void Closed() => answered?.Invoke();

    IEnumerator Wear()
    {
        var (old, deck) = (Deck, Deck.Copy());
        Slot.Put(deck, item);
        var answer = qorMixedScene.Ask(told => QorNetWorkAPI.Instance.ChangeUserEquip(old, deck, told));
        yield return answer;
        // After a refusal everything is worn as before, and the question still stands.
        if (!answer.IsGranted)
            yield break;
        User.SetDeckInfo(deck, Math.Max(Run.SelectDeck - 1, 0));
        User.SetEquipItemIDList(item);
        Rules.SetSelectUserDeckInfo();
        Rules.ChangeWorldMapBGM(false, deck.PrincessAccesID, false);
        Close();
        QorItemEquipUpGradeTutorialController.DrawOrderTutorial(item);
    }
}
