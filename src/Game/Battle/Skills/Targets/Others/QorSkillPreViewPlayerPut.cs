/*
 * Builds the unit for a skill preview as a coroutine, so its caller has to step PutAvatar to the
 * end before the unit can be seen. The avatar is made from a preset for the job, entered into the
 * battle by Enter, and then given body, skin and weapon assets. It stays on an undrawn layer until
 * loading is done, including that of a second avatar if the builder returns one. If the preset or
 * the controller is wrong, it logs a message and stops.
 */
using System.Collections;
using Vantoria.Game.Battle.Units;

namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Position of the unit in a skill preview.</summary>
public class QorSkillPreViewPlayerPut : Component
{
    /// <summary>Shown in place of the job that is asked for; 0 for none.</summary>
    public int customAvatarID;

    /// <summary>Sent to the unit when it is ready.</summary>
    public string initMessage = "";

    /// <summary>The unit, once it is put.</summary>
    internal QorPlayerBattleController2? bc;

    QorAvatar? ava;

    static QorAvatarManager Avatars => QorAvatarManager.Instance;

    public QorPlayerBattleController2? GetBC() => bc;

    /// <param name="itemid">The weapon; 0 for the one that the job begins with.</param>
    public IEnumerator PutAvatar(int job, int skilllv, bool npc, int itemid)
    {
        // Replaced before the preset is looked up, so preset, body, skin and weapon all follow the
        // custom job.
        if (customAvatarID > 0)
            job = customAvatarID;
        var builder = QorBattleManager.Instance.bchara;
        if (builder.GetPresetFromJob(job, itemid, 0, npc, true) is not { Length: > 0 } preset)
        {
            Log.Note("プレビュージョブがおかしい->" + job);
            yield break;
        }
        ava = Avatars.CreatePresetAvatar(Avatars.CreateAutoAvatarName(), preset + "_PreView", Transform.Position, Transform.Rotation, true);
        if (ava == null || ava.GetBattleController() is not QorPlayerBattleController2 unit)
        {
            Log.Warn("アバターがおかしい");
            yield break;
        }

        var other = builder.CreatePreviewTransformAvatar(ava, skilllv, itemid, npc);
        // Without it no weapon is made for the unit.
        unit.SetJob(job, 0);
        Enter(unit, skilllv);
        var isEvolved = Rules.IsEvolvedJob(job);
        ava.LoadAvatar(Avatars.GetBodyAssetName(job, isEvolved, itemid, npc, false),
            [Avatars.GetSkinEquipAssetname(job, npc, isEvolved, itemid), WeaponOf(job, itemid), ""]);
        // Hidden until the model is complete.
        ava.SetRendererLayer((int)Layer.NoneDraw);
        ava.Transform.Parent = Transform;
        while (!unit.CheckLoading())
            yield return Wait.FrameEnd;
        if (unit is QorFlightPlayerBattleController flight)
            flight.SetHoveringSkill();
        else if (unit is QorPilotPlayerBattleController2 pilot)
            pilot.SetHoveringSkill();
        // The second avatar may be null; if there is one, the preview waits for it too before the
        // first is shown.
        if (other.Alive()?.GetBattleController() is QorPlayerBattleController2 otherUnit)
        {
            otherUnit.SetMuteki(true);
            while (!otherUnit.CheckLoading())
                yield return Wait.FrameEnd;
        }
        if (initMessage != "")
        {
            // Gives the loaded unit one more frame before the message reaches it.
            yield return null;
            unit.Object.Send(initMessage);
        }
        ava.SetRendererLayer((int)Layer.Player);
    }

    void Enter(QorPlayerBattleController2 unit, int skillLevel)
    {
        // Set before the assets are loaded, so a result from GetBC doesn't mean that the model is
        // complete.
        bc = unit;
        unit.SetMuteki(true);
        QorBattleManager.Instance.AddBattleObject(unit.Object, UnitType.Player);
        unit.SetNowMode(CharaMode.Standby);
        unit.SetDirMode(DirMode.Right, true);
        unit.SetSkillLevel(skillLevel);
    }

    /// <summary>
    /// An empty name means no weapon model. Item 0 is first replaced by the job's default, and if
    /// that is 0 as well, the name stays empty.
    /// </summary>
    static string WeaponOf(int job, int item)
    {
        if (!Rules.CheckLoadingWeaponModel(job))
            return "";
        if (item == 0)
            item = Rules.GetNPCDefaultWeapon(job, 1);
        return item > 0 ? Avatars.GetWeaponEquipAssetName(item) : "";
    }
}
