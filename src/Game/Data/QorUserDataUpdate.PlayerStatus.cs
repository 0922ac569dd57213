namespace Vantoria.Game.Data;

// Attack, defence and hit points of the player's own character and of helpers.
public partial class QorUserDataUpdate
{
    public void SetPlayerDeckCharacterStatus(QorCharacterInfo cinfo) => SetPlayerDeckCharacterStatus(cinfo, cinfo.supporterItemId);

    public void SetPlayerDeckCharacterStatus(QorCharacterInfo cinfo, int _supID) => throw new NotImplementedException();

    /// <summary>For stages that fix the deck: bonuses count by the record's level over the player's.</summary>
    public void SetPlayerFixedDeckCharacterStatus(QorCharacterInfo cinfo, int _supID) => throw new NotImplementedException();

    public QorCharacterInfo SetPlayerFixedDeckCharacterStatus(int lv, int weaponItemId, int acceItemId, int _supID)
    {
        var info = new QorCharacterInfo { charaLevel = lv, weaponItemId = weaponItemId, acceItemId = acceItemId };
        SetPlayerFixedDeckCharacterStatus(info, _supID);
        return info;
    }

    /// <summary>Level, weapon and accessory alone.</summary>
    public void GetPlayerCharacterStatus(out int atk, out int def, out int hp) => throw new NotImplementedException();

    public void SavePlayerCharacterStatus() =>
        GetPlayerCharacterStatus(out Character.charaAtk, out Character.charaDef, out Character.charaHp);

    public void SetOtherCharacterStatus(QorCharacterInfo cinfo) => throw new NotImplementedException();

    /// <summary>A helper's attack and hit points at the level that the chosen stage allows, which is returned.</summary>
    public int GetFriendFixedDeckParamater(out int _atk, out int _hp, JsonTable FriendData) => throw new NotImplementedException();
}
