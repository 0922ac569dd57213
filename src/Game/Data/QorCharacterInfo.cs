namespace Vantoria.Game.Data;

/// <summary>The fighting strength of one character: the player's own, or a helper's who is another player.</summary>
public class QorCharacterInfo
{
    internal const int PartySize = 4;

    public string? charaName;
    public int charaLevel;
    public int charaExp;
    public int charaJob;
    public int weaponItemId;
    public int weaponItemLv;
    public int acceItemId;
    public int acceItemLv;

    /// <summary>The princess's dress.</summary>
    public int princessItemId;

    public int[] princessAcceItemId = new int[2];
    public int[] princessAcceItemLv = new int[2];
    public int princessItemLv;

    /// <summary>The pet, 0 for none.</summary>
    public int supporterItemId;

    public int supporterItemLv;

    /// <summary>Job ids, 0 for an empty place.</summary>
    public int[] partyNpcIds = new int[PartySize];

    public int charaAtk;
    public int charaDef;
    public int charaHp;
    public int skillLevel;
    public int titleName;
    public bool friendFlag;

    /// <summary>Empties the record for its next character.</summary>
    public void Init() => throw new NotImplementedException();

    /// <summary>Takes the player's character from a reply; what the reply leaves out stays.</summary>
    public void SetData(JsonTable? ht) => throw new NotImplementedException();

    /// <summary>Takes a helper; nothing stays of the one before.</summary>
    public void SetFriendData(JsonTable? ht) => throw new NotImplementedException();

    public bool IsFriend(int flag) => flag == 1;

    /// <summary>Writes a helper back in the form in which the server gave it.</summary>
    public void RevivalFriendHashData(JsonTable ht) => throw new NotImplementedException();

    public void Resume(string headName, JsonTable ht) => throw new NotImplementedException();

    public void Recovery(string headName, JsonTable ht) => throw new NotImplementedException();
}
