/*
 * Lists the ways in which one pet can evolve and carries out the one that the player confirms.
 * SetEvolutionScene collects the ways and shows a row for each; a tapped row leads to a dialog
 * with the reason against it, or to a question whose yes starts Evolve. That routine asks the
 * server, saves the reply, plays the effect, reveals the new pet and then hands over to EquipScene
 * or its equip check. The effect and reveal fields tell the other methods what is being shown.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Pets;

/// <summary>A fully grown pet and a material become another pet.</summary>
public class QorPetEvelution : Component, ILoftPanel
{
    /// <summary>First of the texts with reasons why an evolution isn't possible.</summary>
    const int ErrorText = 20000106;

    const int QuestionText = 2095906;

    const float ShowZ = -1900;

    const string Ways = "mst_supporter_evolution";

    public QorItemEquipUpgrade EquipScene;
    public RowList List;
    public Template EvolutionEffectPrefab, newItemGetPrefab;

    readonly List<int> ways = [];

    QorEvolutionEffect? effect;
    QorNewItemGet? reveal;

    int SelectSupporterID { get; set; }

    bool IsShowing => effect.Alive() != null || reveal.Alive() != null;

    bool ILoftPanel.IsAtWork => EquipScene.EquipCheck.IsAtWork;

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected override void CreationStep() => List.Make = way =>
    {
        var row = List.Take<QorPetEvolutionMenu>();
        row.SetData(ways[way], TapEvolutionButton);
        return row;
    };

    protected override void DisableStep() => List.Clear();

    /// <summary>The panel has opened for a pet.</summary>
    public void SetEvolutionScene(int id)
    {
        SelectSupporterID = id;
        ways.Clear();
        // Rows are filtered by index, but their IDs are kept: if three rows have s_id 7, 7, 9 and
        // id 1, 2, 3, pet 7 gets the ways 1 and 2. Without the table the list stays empty.
        if (Tables.GetTableData(Ways) is { } table)
            ways.AddRange(Enumerable.Range(0, table.GetDataCount()).Where(row => table.GetIntFromIndex(row, "s_id") == id)
                .Select(row => table.GetIntFromIndex(row, "id")));
        List.Show(ways.Count, fromTop: true);
    }

    public void TapBackButton()
    {
        // Must come first, because it puts the deck's own pet back on show and would replace the
        // one selected next. If an evolution used up the last copy, none is selected.
        EquipScene.PetChange!.UpdatePetChange();
        if (User.GetItemNumInfo(SelectSupporterID) > 0)
            EquipScene.PetChange.ConfirmationDialog.SetSelectItem(SelectSupporterID);
    }

    bool ILoftPanel.CloseWindow()
    {
        // One call deals with one thing: a running effect is hurried, else the reveal goes on,
        // else the equip check closes. False tells the caller that none of them was open.
        if (effect.Alive() is { } show)
            show.GoOn();
        else if (reveal.Alive() is { } news)
            news.GoOn();
        else if (EquipScene.EquipCheck.DrawItemEquipCheckDialog)
            EquipScene.EquipCheck.CloseDialog();
        else
            return false;
        return true;
    }

    void TapEvolutionButton(QorPetEvolutionMenu way)
    {
        if (EquipScene.IsBusy || IsShowing)
            return;
        // The reason's text number is the base plus the error type, so a type of value 2 shows
        // text 20000108.
        if (way.ErrorType != QorPetEvolutionMenu.ERROR_TYPE.NONE)
            PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), ErrorText + (int)way.ErrorType,
                new JsonList { Rules.GetSupporterMaxLevel(User.GetItemRank(SelectSupporterID)) });
        else
            PopUps.CreateDialog(DialogType.YES_NO, answer =>
            {
                PopUps.RemoveDialog();
                if (answer == CallBackType.YES)
                    StartRoutine(Evolve(way));
            }, QuestionText, new JsonList { Tables.GetItemNameFromID(SelectSupporterID), Tables.GetItemNameFromID(way.AfterSupporterID) });
    }

    IEnumerator Evolve(QorPetEvolutionMenu way)
    {
        // Read before the request, because saving the reply changes the owned number and a new pet
        // would no longer count as new.
        var (before, after, material, isNew) = (SelectSupporterID, way.AfterSupporterID, way.MaterialID,
            User.GetItemNumInfo(way.AfterSupporterID) == 0);
        var isOther = way.IsOther;
        Unseen.Expect();
        // Decks with the last one of its kind follow by themselves.
        var answer = EquipScene.Ask(reply =>
            QorNetWorkAPI.Instance.EvolutionSupporter(before, after, material, way.MaterialNum, way.NeedCoin, User.Gold - way.NeedCoin, "[]", reply));
        yield return answer;
        if (!answer.IsGranted || Run.ResultEvolutionSupporterData is not { } result)
            yield break;
        SetResultEvolutionSupporterData(result, material);
        // Counts after the reply is saved, so the advice loses the pet only when its last copy is
        // gone.
        if (User.GetItemNumInfo(before) == 0)
            EquipScene.Advice?.Forget(before);
        List.Clear();

        effect = Instantiate(EvolutionEffectPrefab, EquipScene.WindowBase!.Transform)?.Get<QorEvolutionEffect>();
        effect.Alive()?.Transform.LocalPosition = new(0, 0, ShowZ);
        if (effect.Alive() is { } show)
            yield return show.StartEvolutionEffect(before, after, material);
        // Earlier it would be seen before the mirror while the old one still stands in the light.
        EquipScene.FollowPet(before, after);
        if (Instantiate(newItemGetPrefab, EquipScene.WindowBase.Transform)?.Get<QorNewItemGet>() is { } news)
        {
            reveal = news;
            news.Transform.LocalPosition = new(0, 0, ShowZ);
            (news.EvolutionType, news.OtherEvolutionTYpe, news.IsDarkBefore) = (!isOther, isOther, true);
            news.Init([new QorItemGetInfo(after, isNew) { inventoryFlag = true }], false, true, true);
        }
        // With the reveal already set, IsShowing stays true until that is gone too, and a tapped
        // row can't start a second evolution meanwhile.
        Destroy(effect.Alive()?.Object);
        while (reveal.Alive() != null)
            yield return null;
        Unseen.Forget();
        // If the selected deck already has the new form, there is no need to offer it; otherwise
        // the equip check opens for it.
        if (EquipScene.SelectDeckInfo.SupporterID == after)
        {
            EquipScene.BackStatusForUpGrade();
            EquipScene.LeaveEvolved(after);
        }
        else
            EquipScene.EquipCheck.SetItemEquipCheckDialog(after, _isItemUpgrade: false);
    }

    /// <summary>Takes over all values of the reply.</summary>
    static void SetResultEvolutionSupporterData(JsonTable result, int material)
    {
        QorNetWorkDataSave.SaveWallet(result, "after_gold");
        foreach (var pet in (ReadOnlySpan<string>)["bsid", "asid"])
        {
            if (result.GetValueOrDefault(pet) is JsonTable owned)
                User.SaveItemData(owned);
        }
        if (result.GetValueOrDefault("chara_info") is JsonTable character)
            Rules.SetCharacterData(character);
        if (result.GetValueOrDefault("npc_formation") is JsonList decks)
            Rules.SaveUserDeckInfo(decks);
        // The reply's number replaces the stored one, so nothing is subtracted here.
        if (result.ContainsKey("aumn"))
            User.SetItemNumInfo(material, result.Int("aumn"));
    }
}
