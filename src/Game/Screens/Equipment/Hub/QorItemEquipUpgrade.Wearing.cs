namespace Vantoria.Game.Screens.Equipment.Hub;

// Changes of the equipment.
public partial class QorItemEquipUpgrade
{
    /// <summary>
    /// Puts something on or takes it off. It is worn once the server has agreed, and everything shows it then; a deck of the party screen has it at
    /// once.
    /// </summary>
    /// <returns>To be waited for: <c>yield return loft.Wear(deck => deck.WeaponID = sword)</c>.</returns>
    internal ServerAnswer Wear(Action<QorDeckInfo> change)
    {
        var (old, deck) = (SelectDeckInfo, SelectDeckInfo.Copy());
        change(deck);
        if (isParty || deck.IsLike(old))
        {
            PutOn(deck);
            var answer = new ServerAnswer();
            answer.Take(ErrorCode.s_OK);
            return answer;
        }
        return Ask(reply => QorNetWorkAPI.Instance.ChangeUserEquip(old, deck, code =>
        {
            if (code == ErrorCode.s_OK)
                PutOn(deck);
            reply(code);
        }));
    }

    /// <summary>A pet has become another one. Where the last of its kind came along, the new one does.</summary>
    internal void FollowPet(int old, int pet)
    {
        if (isParty && User.GetItemNumInfo(old) == 0)
        {
            foreach (var deck in Run.Handover.TempDeckInfo.Where(deck => deck.SupporterID == old))
                deck.SupporterID = pet;
        }
        UpdateStatus();
        // The party may have another one along, which would be seen through the dark cover.
        Figure.TryOn(pet);
    }

    void PutOn(QorDeckInfo deck)
    {
        Status.Follow(SelectDeckInfo, deck);
        SelectDeckInfo = deck;
        if (isParty)
            Run.Handover.TempDeckInfo[SelectDeckIndex] = deck;
        else
            User.SetDeckInfo(deck, SelectDeckIndex);
        if (SelectDeckIndex == Run.SelectDeck - 1)
            Rules.ChangeWorldMapBGM(false, deck.PrincessAccesID, false);
        if (User.GetJobFromWeaponID(deck.WeaponID) is var job && IsAwakening(job))
        {
            User.SetPlayerTransmigrationEffectList(job);
            StartRoutine(StartDrawTransEffect());
            return;
        }
        UpdateStatus();
    }
}
