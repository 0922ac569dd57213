namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The player himself before the mirror, as a deck dresses him.</summary>
public class QorPlayerStatus : PlayerStatus
{
    /// <summary>Strength in the last shown deck.</summary>
    internal int NowAtk, NowHP;

    internal virtual void UpdatePlayerInfo(QorDeckInfo deck)
    {
        var job = User.GetJobFromWeaponID(deck.WeaponID);
        ShowWho(User.CharaInfo!.charaName ?? "", User.GetTitleName(), User.GetLevel(), User.GetExp());
        User.PartsOfPlayer(deck, out NowAtk, out NowHP);
        ShowStrength(NowAtk, NowHP);
        ShowTrade(job, deck.WeaponID, User.GetSkillLevel(job - 1), isOwn: true);
    }
}
