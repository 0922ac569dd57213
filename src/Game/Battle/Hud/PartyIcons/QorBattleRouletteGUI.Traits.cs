namespace Vantoria.Game.Battle.Hud.PartyIcons;

// Lists the traits of the pulled unit, and what further copies have added to them.
public partial class QorBattleRouletteGUI
{
    const int OwnCharacter = 1, FriendsCharacter = 2;

    /// <summary>A list of traits.</summary>
    public SceneObject? CharacteristicInfoPrafab;

    public SceneObject? CharacteristicInfoRoot, CharacteristicPlusRoot;

    QorCharacteristicInfo? CharacteristicInfoScr, CharacteristicplusInfoScr;

    /// <summary>Lower right corner of the list in the world, while it is shown.</summary>
    internal Vector3? TraitsCorner =>
        isDrawCharacteristic && CharacteristicInfoScr.Alive()?.QorCharacteristicIconScriptList is [.., { } last] ? last.LowerRight : null;

    /// <summary>The first list takes longer than all others.</summary>
    internal void PrepareTraits()
    {
        if (CharacteristicInfoScr != null || members.Values.FirstOrDefault()?.Icon.Alive() is not { } icon)
            return;
        ListTraits(icon, 0);
        ClearTraits();
    }

    /// <summary>Lists the traits of a unit on the roulette.</summary>
    /// <param name="memberWeapon">Item id of the weapon that the unit holds as a party member.</param>
    void ListTraits(QorBattleRouletteIcon icon, int memberWeapon)
    {
        if (!ClearTraits())
            return;
        var whose = icon.GetTargetBC()?.GetPlayerType() ?? 0;
        bool isPlayer = whose == OwnCharacter, isFriend = whose == FriendsCharacter;
        var weapon = isPlayer ? QorUserStatusManager.Instance.Alive()?.GetPlayerCharacterInfo()?.weaponItemId ?? 0
            : isFriend ? QorDynamicStatusManager.Instance.Alive()?.BattleData.GetFriendWeaponItemId() ?? 0 : memberWeapon;
        CharacteristicInfoScr.Alive()?.CreateCharacteristicInfo(icon.IconID, weapon, isPlayer, state: true, isFriend, isRanking: false);
        CharacteristicplusInfoScr.Alive()?.CreateCharacteristicInfoPlus(icon.IconID, weapon, isPlayer, state: true, isFriend, isRanking: false,
            isDisablePlusVew: true);
    }

    /// <summary>Lists the traits of a unit that the princess has summoned.</summary>
    void ListTraits(int characteristic)
    {
        if (!ClearTraits() || CharacteristicInfoScr.Alive() is not { } list)
            return;
        // Copies of the member that was listed before don't count for this one.
        list.JobID = list.WeaponID = 0;
        list.CreateCharacteristicIcon(characteristic, state: false, isPlayer: false, isFriend: false, isRanking: false);
    }

    /// <summary>The lists are made once and filled anew with each pull. False where there can be none.</summary>
    bool ClearTraits()
    {
        if (QorCharacteristicIconPoolManager.Instance.Alive() == null)
            return false;
        CharacteristicInfoScr = Emptied(CharacteristicInfoScr, CharacteristicInfoRoot);
        CharacteristicplusInfoScr = Emptied(CharacteristicplusInfoScr, CharacteristicPlusRoot);
        return true;
    }

    QorCharacteristicInfo? Emptied(QorCharacteristicInfo? list, SceneObject? root)
    {
        if (list == null)
            return CharacteristicInfoPrafab != null && root != null
                ? Instantiate(CharacteristicInfoPrafab, root.Transform).Get<QorCharacteristicInfo>() : null;
        list.RecycleCharacteristicIcon();
        return list;
    }
}
