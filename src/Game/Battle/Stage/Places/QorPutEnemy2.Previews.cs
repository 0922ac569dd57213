/*
 * Builds the units of skill previews from the enemy table or a job's preset, without asking the
 * battle's plan. Enemies go through the same Reuse, CreateFigure and FindFigure as those of a real
 * wave, while players are made anew at each call. Both get the Preview feature before they join
 * the battle.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

// Units that a skill preview shows, without any battle.
public partial class QorPutEnemy2
{
    /// <summary>Previews show all enemies as they are on the first stage level.</summary>
    const int PreviewLevel = 1;

    public IEnumerator CreateEnemyAvatarSkillPreView(int enemyid)
    {
        // A figure that is still here only joins again; its strength and features are not set a
        // second time.
        if (Reuse() is { } present)
        {
            QorBattleManager.Instance.AddBattleObject(present.Object, UnitType.Enemy);
            yield break;
        }
        if (PutPoint.Enemies is not { } enemies || !enemies.ContainsId(enemyid))
        {
            Log.Warn(PutPoint.UnknownEnemy + enemyid);
            yield break;
        }
        yield return StartRoutine(CreateFigure(QorAvatarManager.Instance.CreateAutoAvatarName(), enemies, enemyid));
        // CreateFigure leaves the name empty when it fails, so nothing is found here and the
        // routine ends.
        if (FindFigure() is not { } avatar || avatar.GetBattleController() is not QorEnemyBattleController2 unit)
            yield break;

        unit.popID = popID;
        var strength = Strength.Of(enemies, enemyid, PreviewLevel);
        unit.SetStatus(strength.Level, strength.Hp, strength.Atk, strength.Def, strength.Parts1, strength.Parts2, strength.Parts3,
            enemies.GetIntFromId(enemyid, "reflect_rate"));
        unit.SetAttribute((AttributeType)enemies.GetIntFromId(enemyid, "attribute_type"));
        unit.SetMuteki(true);
        unit.AddFeature(UnitFeature.Preview);
        unit.SetCharacterName("none");
        QorBattleManager.Instance.AddBattleObject(avatar.Object, UnitType.Enemy);
        unit.SetNowModeWithParts(CharaMode.Standby);
        unit.ResetDirLockTime();
    }

    /// <param name="index">Of this place, by which the preview finds it again.</param>
    public IEnumerator CreateNpcAvatarSkillPreView(int job, bool npc, int index)
    {
        var avatars = QorAvatarManager.Instance;
        var preset = QorBattleManager.Instance.bchara.GetPresetFromJob(job, true, false) + "_PreViewNPC";
        var avatar = avatars.CreatePresetAvatar(avatars.CreateAutoAvatarName(), preset, Transform.Position, Transform.Rotation, true);
        if (avatar == null || avatar.GetBattleController() is not QorPlayerBattleController2 unit)
        {
            Log.Warn("アバターがおかしい avatarPresetName = " + preset);
            yield break;
        }

        // Job 3 loads P_10300000 with P_10320000 as an NPC, or with P_10310000 otherwise.
        avatar.LoadAvatar($"P_1{job:D2}00000", [$"P_1{job:D2}{(npc ? 2 : 1)}0000", WeaponOf(job), ""]);
        unit.SetDisplay(false, false);
        unit.SetMuteki(true);
        unit.AddFeature(UnitFeature.Preview);
        QorBattleManager.Instance.AddBattleObject(avatar.Object, UnitType.Player);
        unit.SetNowMode(CharaMode.Standby);
        unit.SetDirMode(DirMode.Right, true);
        unit.SetSkillLevel(1);
        unit.SetAttackOrder(attackOrder);
        // Carries the index of this place, not a size.
        unit.cameraZoomSize = index;
        avatar.Transform.Parent = Transform;

        // The unit stays hidden until it has loaded and, if it is to lie dead, has had a frame to
        // begin that skill.
        while (!unit.CheckLoading())
            yield return Wait.FrameEnd;
        if (directPutStatus == DirectPutStatus.PlayerDead)
        {
            unit.SetDeadMode();
            unit.GoDeadSkill();
            yield return null;
        }
        unit.SetDisplay(true, false);
    }

    /// <summary>
    /// Weapon 1234 gives P_001234; 0 or less gives an empty name.
    /// </summary>
    static string WeaponOf(int job)
    {
        var weapon = Rules.GetNPCDefaultWeapon(job, 1);
        return weapon > 0 ? $"P_{weapon:D6}" : "";
    }
}
