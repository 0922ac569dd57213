using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The figures of the player's side. Screens outside the battle report changes; a battle without figures has no builder.
public partial class QorBattleManager
{
    /// <summary>Builds the models of the party, the princess, the friend and the pets.</summary>
    public QorBattleCharacter bchara;

    public void LoadAllPlayerAndPrincess(bool loadNpc)
    {
        if (User.UsePrincessAppearance)
            UpdatePrincessAppearanceAvatar(User.PrincessAppearanceDress, User.PrincessAppearanceGoods[0], User.PrincessAppearanceGoods[1]);
        else
            UpdatePrincessAvatar();
        UpdatePlayerAvatar();
        if (loadNpc)
            UpdateNpcAvatar();
    }

    public IEnumerator WaitPlayerPrincessNpcFriendCharacter()
    {
        if (bchara.Alive() is { } builder)
            yield return StartRoutine(builder.WaitPlayerPrincessNpcFriendCharacter());
    }

    void UpdatePrincessAvatar() => bchara.Alive()?.CreatePrincessAvatar();

    public void UpdatePrincessAppearanceAvatar(int princessItemId, int princessAcceId1, int princessAcceId2) =>
        bchara.Alive()?.CreatePrincessAppearanceAvatar(princessItemId, princessAcceId1, princessAcceId2);

    /// <summary>Gives the player's figure the weapon that the player's character has now.</summary>
    public void UpdatePlayerAvatar() => bchara.Alive()?.CreatePlayerAvatar();

    /// <summary>Tells the player's figure that a skill has a new level.</summary>
    public void UpdatePlayerSkillLevel() => bchara.Alive()?.UpdatePlayerSkillLevel();

    public void UpdateNpcAvatar() => bchara.Alive()?.CreatePlayerNpcParty();

    public void UpdateNpcStatus() => bchara.Alive()?.UpdateNpcStatus();

    public void SetUpSpecialSkillDatas() => Tables.SpecialSkills.Read(Tables.GetTableData("mst_special_skill_datas"));

    public QorSpecialSkillData? GetSpecialSkillDatatoWeapon(int equipItemId) => Tables.SpecialSkills.OfWeapon(equipItemId);
}
