namespace Vantoria.Game.Data;

// Attack, defence and hit points of party members: worked out from the tables, never stored.
public partial class QorUserDataUpdate
{
    /// <summary>Start-up text with the percentages that owned copies add.</summary>
    internal const int DOUBLEUP_BONUSRATE_ID = 800001800;

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool isTrans) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, false, isTrans, false, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, false, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, bool doubleUpMinus) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, doubleUpMinus, 0);

    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, int AllBonusCut) =>
        GetCharacterBaseStatus(job, level, out atk, out def, out hp, onlyBase, isTrans, false, AllBonusCut);

    /// <summary>A member's status; for job 0, the player's own character, its levels alone.</summary>
    /// <param name="isTrans">The weapon is one of a transmigrated job.</param>
    /// <param name="doubleUpMinus">As if one more copy were owned.</param>
    /// <param name="AllBonusCut">1 for the bare levels.</param>
    public void GetCharacterBaseStatus(int job, int level, out int atk, out int def, out int hp, bool onlyBase, bool isTrans, bool doubleUpMinus, int AllBonusCut) =>
        throw new NotImplementedException();

    /// <summary>A member before and after it is doubled up.</summary>
    public void GetCharacterStatusPlusMember(int job, int level, out int atk, out int def, out int hp, bool isTrans, bool doubleUpMinus) =>
        throw new NotImplementedException();

    /// <summary>A member as the collection book shows it.</summary>
    public void GetCharacterStatusCollection(int job, int level, out int atk, out int def, out int hp, bool isTrans) =>
        throw new NotImplementedException();

    /// <summary>A member whose level and weapon the stage gives; a weapon of 0 leaves its usual one.</summary>
    public void GetFixedMemberStatus(int job, int level, out int atk, out int def, out int hp, int weapon) =>
        throw new NotImplementedException();

    public void SetCollabpCharaPowerUpRatio(ref int atk, ref int def, ref int hp, int job) =>
        SetCollabpCharaPowerUpRatio(ref atk, ref def, ref hp, job, false);

    /// <summary>A character of another world is stronger with its own weapon.</summary>
    public void SetCollabpCharaPowerUpRatio(ref int atk, ref int def, ref int hp, int job, bool isFriend) =>
        throw new NotImplementedException();

    public float GetNpcDoubleUpBonusRate(int doubleUpCount) => throw new NotImplementedException();

    public float GetNpcMaxWeaponBonusRate(int rank) => rank is >= 0 and <= 9 ? (11 + rank) / 10f : 1;

    /// <summary>Adds what a member gains from its eleventh double-up on.</summary>
    public void GetDoubleUpOver11Status(int jobId, int doubleUpCnt, ref int hp, ref int atk) => throw new NotImplementedException();
}
