using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>Creates the models of the party, the princess, the friend and the pets, and gives their units names, jobs and levels.</summary>
public partial class QorBattleCharacter : Component
{
    const string HeroName = "player", FriendName = "friend", PrincessName = "princess", OtherForm = "T";

    /// <summary>Null outside a battle; then no stage decides who is in the party.</summary>
    public QorBattleManager? manager;

    /// <summary>The members of the party, in both forms.</summary>
    internal readonly Dictionary<string, QorAvatar> npc2ava = [];

    static QorAvatarManager Avatars => QorAvatarManager.Instance;

    /// <summary>Given back at once; its body and its things are loaded later. It takes the place of a model with that name.</summary>
    QorAvatar? createAvatar(string avatarName, string? presetName, string bodyAssetName, string[] equipAssetNames)
    {
        Avatars.DestroyAvatar(Avatars.GetAvatar(avatarName, false));
        if (Avatars.CreatePresetAvatar(avatarName, presetName, Vector3.Zero, Quaternion.Identity, false) is not { } avatar)
        {
            Log.Warn("アバターの作成に失敗しました ->" + avatarName);
            return null;
        }
        avatar.LoadAvatar(bodyAssetName, equipAssetNames);
        return avatar;
    }

    /// <summary>The clothes and the weapon of a job.</summary>
    public string[] GetEquipAssetNames(int jobId, bool isNPC, int weaponItemId) =>
        Avatars.Alive() == null || Rules.Alive() == null ? ["", "", ""] : Things(jobId, isNPC, weaponItemId, weaponItemId);

    void SetPoisonResist(QorBattleController2 bc, int job)
    {
        if (Tables.GetTableData("mst_npc_equip_allow_item_categories") is { } jobs)
            bc.poisonResistNo = jobs.GetIntFromId(job, "poison_resist");
    }

    /// <summary>Waits until all models of the battle can be shown.</summary>
    public IEnumerator WaitPlayerPrincessNpcFriendCharacter() =>
        waitCharacter([HeroName, FriendName, PrincessName, .. npc2ava.Keys, HeroName + OtherForm, FriendName + OtherForm]);

    public IEnumerator waitCharacter(string avaname)
    {
        // Asked anew each time: the model may be replaced while it is loading.
        while (Avatars.Alive()?.GetAvatar(avaname, false)?.GetBattleController() is { } unit && !unit.CheckLoading())
            yield return Wait.FrameEnd;
    }

    public IEnumerator waitCharacter(List<string> avatarNames)
    {
        foreach (var name in avatarNames ?? [])
        {
            if (!string.IsNullOrEmpty(name))
                yield return StartRoutine(waitCharacter(name));
        }
    }

    /// <param name="skinWeapon">Weapon id for the clothes: some weapons change them.</param>
    /// <param name="weapon">0 without a weapon.</param>
    static string[] Things(int job, bool npc, int skinWeapon, int weapon) =>
        [Avatars.GetSkinEquipAssetname(job, npc, Rules.IsEvolvedJob(job), skinWeapon), weapon > 0 ? Avatars.GetWeaponEquipAssetName(weapon) : "", ""];

    static string Body(int job, int weapon, bool npc, bool friend) => Avatars.GetBodyAssetName(job, Rules.IsEvolvedJob(job), weapon, npc, friend);

    void SetUp(QorBattleController2? unit, in Strength strength, int job, bool npc, int skillLevel, UnitFeature kind)
    {
        if (unit.Alive() == null)
            return;
        strength.GiveTo(unit!);
        unit!.SetJob(job, npc ? 1 : 0);
        TakeAttribute(unit, job);
        if (unit is QorPlayerBattleController2 member)
        {
            member.SetSkillLevel(skillLevel);
            member.SetNpcFlag(npc);
        }
        unit.AddFeature(kind);
        SetPoisonResist(unit, job);
    }

    /// <summary>The one that the icons of the job show; a figure that was made for an element weapon has its own already.</summary>
    static void TakeAttribute(QorBattleController2 unit, int job)
    {
        if (unit.IsNewAttribute())
            return;
        var attribute = Rules.GetCharaAttributeID(job);
        if (attribute < QorGenericFunction.FirstNewAttribute)
            unit.SetAttribute((AttributeType)attribute);
        else
            unit.SetNewAttribute(attribute);
    }

    readonly record struct Strength(int Level, int Hp, int Atk, int Def)
    {
        public static Strength Of(QorCharacterInfo info) => new(info.charaLevel, info.charaHp, info.charaAtk, info.charaDef);

        public void GiveTo(QorBattleController2 unit) => unit.SetStatus(Level, Hp, Atk, Def, 0, 0, 0);
    }
}
