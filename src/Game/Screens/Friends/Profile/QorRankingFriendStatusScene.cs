/*
 * Spreads the data of one player over pages that are chosen by tabs. SetUserStatusData has to come
 * first, since it stores the data that the pages read. From then on TapMirror leads to
 * ChangePanel, which switches the page, offers or withdraws the skill and fills the page. The
 * pages share one figure, so each dresses it anew when it opens. While a skill is at work, taps on
 * tabs and companions do nothing.
 */
namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>Another player before the mirrors: the figures with their equipment, and the party. Read only.</summary>
public class QorRankingFriendStatusScene : Component
{
    public RoomTabs Mirrors;

    /// <summary>Contents of the card, by <see cref="STATUS_TYPE"/>.</summary>
    public SceneObject[] Pages = [];

    public QorRankingStatusPlayerData PlayerData;
    public QorEquipItemStatus Weapon, Accessory, Dress, Goods, MoreGoods;
    public QorPetStatus PetStatus;

    /// <summary>Each is seen on the rug when he is tapped.</summary>
    public PartyMemberRow[] Party = [];

    public RoomFigure Figure;

    /// <summary>Plays the skill of the player's job.</summary>
    public SkillButton Skill;

    internal UserStatusData userStatusData = new();

    /// <summary>
    /// The numbers are places in Pages and among the tabs of Mirrors, so a new order there needs
    /// the same order here.
    /// </summary>
    public enum STATUS_TYPE
    {
        PLAYER = 0,
        PRINCESS = 1,
        PET = 2,
        PARTY = 3,
    }

    internal STATUS_TYPE StatusType { get; private set; }

    /// <summary>Shows the player; from some rankings the page of the princess opens first.</summary>
    internal void SetUserStatusData(UserStatusData pData)
    {
        userStatusData = pData;
        ChangePanel(Run.FriendStatusDrawPrincessStatus ? STATUS_TYPE.PRINCESS : STATUS_TYPE.PLAYER);
        // The wish for the princess holds for one opening; left standing, it would also decide the
        // first page of the next player.
        Run.FriendStatusDrawPrincessStatus = false;
    }

    public void TapMirror(SceneObject tab)
    {
        if (!Skill.IsAtWork)
            ChangePanel((STATUS_TYPE)Mirrors.IndexOf(tab));
    }

    public void TapMember(SceneObject row)
    {
        if (!Skill.IsAtWork)
            Figure.TryOn(row.Get<PartyMemberRow>()!.Job);
    }

    void ChangePanel(STATUS_TYPE type)
    {
        StatusType = type;
        Mirrors.Show((int)type);
        for (var i = 0; i < Pages.Length; i++)
            Pages[i].SetActive(i == (int)type);
        // The device may have been turned since it was last seen.
        Pages[(int)type].SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        Skill.Offer(type == STATUS_TYPE.PLAYER ? SkillOfPlayer() : null);
        // Icons are only there as long as their page is.
        switch (type)
        {
            case STATUS_TYPE.PLAYER:
                ShowPlayer();
                break;
            case STATUS_TYPE.PRINCESS:
                ShowPrincess();
                break;
            case STATUS_TYPE.PET:
                ShowPet(userStatusData.chara_supporter);
                break;
            case STATUS_TYPE.PARTY:
                ShowParty();
                break;
        }
    }

    /// <summary>
    /// The skill follows from the weapon, and without one the result is null. The level is held
    /// between 1 and the highest, so 0 becomes 1.
    /// </summary>
    ShownSkill? SkillOfPlayer() => ShownSkill.Of(userStatusData.chara_weapon.item_id, own: false) is { } skill
        ? skill with { Level = Math.Clamp(userStatusData.skill_lv, 1, Run.MaxSkillLevel) }
        : null;

    void ShowPlayer()
    {
        PlayerData.UpdatePlayerInfo(userStatusData);
        Weapon.UpdateItemInfo(userStatusData.chara_weapon);
        Accessory.UpdateItemInfo(userStatusData.chara_acce);
        var weapon = userStatusData.chara_weapon.item_id;
        // The job is derived from the weapon and not read from the data, so the figure fits what
        // it holds.
        Figure.ShowPlayer(User.GetJobFromWeaponID(weapon), weapon, Math.Min(userStatusData.skill_lv, Run.MaxSkillLevel));
    }

    void ShowPrincess()
    {
        Dress.UpdateItemInfo(userStatusData.chara_princess);
        Goods.UpdateItemInfo(userStatusData.chara_princess_accse_1);
        MoreGoods.UpdateItemInfo(userStatusData.chara_princess_accse_2);
        Figure.ShowPrincess(userStatusData.chara_princess.item_id, userStatusData.chara_princess_accse_1.item_id,
            userStatusData.chara_princess_accse_2.item_id);
    }

    void ShowPet(UserStatusData.StatusItemInfo pet)
    {
        PetStatus.Show(pet.item_id, Math.Max(pet.item_level, 1), pet.item_gage, userStatusData.SupporterAtk, userStatusData.SupportetHP);
        Figure.TryOn(pet.item_id);
    }

    void ShowParty()
    {
        // Places past the end of the party give 0, which hides the row.
        for (var i = 0; i < Party.Length; i++)
            Party[i].Show(userStatusData.Party.ElementAtOrDefault(i));
        // Free places are passed over: 0, 12, 7 puts 12 on the rug. A party without companions
        // gives 0.
        Figure.TryOn(userStatusData.Party.Find(member => member > 0));
    }
}
