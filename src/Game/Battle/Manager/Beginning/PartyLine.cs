/*
 * Places the princess and the party on the stage and puts their models away again. PlacePrincess
 * and PlaceParty fetch each figure by name through Stand, which adds it to the battle and resets
 * its pose; LineUp then prepares a party member, and PlacePet ties a pet to its master. Park ends
 * skills and hands the models back to the avatar manager. Since models are used again, placing has
 * to undo whatever an earlier wave or battle left on them.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The princess takes her place on a stage, and behind her the party lines up with its pets.</summary>
internal sealed class PartyLine(QorBattleManager battle)
{
    /// <summary>Above the ground.</summary>
    public const float Height = 0.7f;

    const float PrincessX = 2.5f, PrincessScale = 1.25f;

    readonly BattleField field = battle.Field;

    /// <summary>
    /// Without a princess area on the stage nothing is placed.
    /// </summary>
    public void PlacePrincess()
    {
        if (field.Stage.Alive()?.PrincessAreaObject.Alive()?.Transform is not { } place)
            return;
        if (Stand("princess", place.Position with { X = PrincessX }, UnitType.Princess) is { } figure)
        {
            Dress(figure);
            Halt(figure);
        }
        if (field.Princess.Alive() is not { } princess)
            return;
        // The base position keeps the area's own X, while the figure stands at PrincessX.
        princess.SetBaseComaPosition(place);
        princess.SetBasePosition(place.Position);
        if (field.Stage!.playerComaAreaObject.Alive()?.Transform is { } party)
        {
            princess.SetPlayerComaTransform(party);
            princess.SetPlayerPosition(party.Position);
        }
    }

    /// <summary>
    /// Members stand one behind the other along falling Z. With the area at Z 10, a start of 2 and
    /// an interval of 1, the player stands at 8, the friend at 7 and the first NPC at 6; without a
    /// friend model that NPC moves up to 7.
    /// </summary>
    public IEnumerator PlaceParty()
    {
        var place = field.Stage.Alive()?.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        var slot = new Vector3(0, place.Y + Height, place.Z - battle.playerComaStartZ);
        PlaceMember("player", slot, "player_pet");
        // The player's place is used up even if there is no model, unlike those of the others.
        slot.Z -= battle.playerComaIntervalZ;
        yield return null;
        if (PlaceMember("friend", slot, "friend_pet"))
            slot.Z -= battle.playerComaIntervalZ;
        yield return null;
        foreach (var job in battle.AdjustFixedDeckStageNpcJobIds(User.CharaInfo?.partyNpcIds) ?? [])
        {
            // An empty place in the party leaves no gap and costs no frame.
            if (job < 1)
                continue;
            if (PlaceMember("npc_" + job, slot))
                slot.Z -= battle.playerComaIntervalZ;
            yield return null;
        }

        // Updated once everyone stands in line, and before the loop below hands the buffs to the
        // units.
        Run.LeaderSkill.UpdateLeaderSkillData();
        Run.subjugationData.SetBattleFriendBonus();
        Run.subjugationData.UpdateBattleFriendBonus();
        foreach (var unit in field.Party)
        {
            unit.Alive()?.SetLeaderSkillBuff();
            unit.Alive()?.SetFriendBonusBuff();
        }
    }

    /// <returns>False when there is no such model.</returns>
    bool PlaceMember(string name, Vector3 place, string petName = "")
    {
        if (Stand(name, place, UnitType.Player) is not { } figure)
            return false;
        // A figure with another kind of controller isn't lined up, but it still takes its place
        // and counts as placed.
        if (figure.GetBattleController() is QorPlayerBattleController2 unit)
        {
            LineUp(figure, unit, place);
            if (petName != "")
                PlacePet(petName, place, unit);
        }
        // Has to follow LineUp, which makes the body non-kinematic: Halt passes over kinematic
        // bodies.
        Halt(figure);
        return true;
    }

    void PlacePet(string name, Vector3 place, QorPlayerBattleController2 master)
    {
        if (Stand(name, place, UnitType.Pet) is not { } figure)
            return;
        Halt(figure);
        if (figure.GetBattleController() is not QorPetBattleController pet)
            return;
        // The pet gets its master first, so that Init already finds the new one.
        pet.ChangeMyMaster(master);
        pet.Init();
    }

    QorAvatar? Stand(string name, Vector3 place, UnitType type)
    {
        if (QorAvatarManager.Instance.GetAvatar(name, true) is not { } figure)
            return null;
        battle.AddBattleObject(figure.Object, type);
        // The battle before may have ended in the moment of a hit.
        if (figure.GetSkillManager() is { } frozen && frozen.IsHitStop())
            frozen.EndHitStop();
        // The whole pose is set anew, because the figure may still carry that of an earlier
        // battle.
        var node = figure.Transform;
        node.Position = place;
        node.Rotation = Quaternion.Identity;
        node.LocalScale = Vector3.One;
        return figure;
    }

    static void Halt(QorAvatar figure)
    {
        if (figure.Object.Get<RigidBody>() is { IsKinematic: false } body)
            body.Stop();
    }

    static void Dress(QorAvatar princess)
    {
        princess.SetRendererLayer((int)Layer.PrincessAndPet);
        princess.SetColliderLayer((int)Layer.PrincessAndPet);
        ShowAtOnce(princess);
        princess.SetScale(PrincessScale);
        princess.StopSkillAnimation(true);
    }

    /// <summary>
    /// Readies a model for waiting in line: visible, out of reach of hits, moved by physics and
    /// facing right. Without a party area the shot position stays as it was.
    /// </summary>
    void LineUp(QorAvatar figure, QorPlayerBattleController2 unit, Vector3 place)
    {
        // Whoever fell in the wave before was hidden with all that goes with it.
        unit.SetDisplay(true, false);
        figure.SetColliderLayer((int)Layer.NoHit);
        if (figure.Object.Get<RigidBody>() is { } body)
        {
            body.Interpolate = false;
            body.IsKinematic = false;
            body.UseGravity = true;
        }
        figure.SetScale(1);
        unit.SetNowMode(CharaMode.RouletteWait);
        unit.SetDirMode(DirMode.Right, true);
        battle.AddColliderHeightPosition(unit);
        if (field.Stage.Alive()?.playerComaAreaObject.Alive() is { } area)
        {
            unit.SetPlayerComaTransform(area.Transform);
            unit.SetShotPosition(area.Transform.Position);
        }
        unit.SetShotWaitPosition(place);
        unit.GetSkillManager()?.SetSkillScale(1);

        // Reads the bonuses from the battle's record, which ResetBattle has filled before the
        // party is placed.
        DressBonuses.Give(unit);
        ShowAtOnce(figure);
    }

    /// <summary>The models stay for the next wave or battle.</summary>
    public void Park(bool withPrincess = true)
    {
        // Goes through a copy, so the party may change while its members are recycled.
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            if (unit.GetSkillManager() is { } skills)
            {
                skills.EndSkill();
                skills.StopMovingAnimationFlagOnly();
            }
            // A transformed avatar keeps the mode Transform; all others go back to None.
            unit.SetNowMode(unit.GetAvatar() is QorTransformAvatar { transformAvatarType: TransformAvatarType.Transform }
                ? CharaMode.Transform : CharaMode.None);
            QorAvatarManager.Instance.Alive()?.RecycleAvatar(unit.GetAvatar());
        }
        // Recycling by name also reaches models that aren't in the party list at this moment. The
        // keys are copied for the same reason as the party above.
        Recycle(["player", "playerT", .. battle.bchara.Alive()?.npc2ava.Keys.ToArray() ?? []]);
        // With false, the princess keeps her place, her skill and her mode while the party leaves.
        if (withPrincess)
        {
            if (field.Princess.Alive() is { } princess)
            {
                princess.GetSkillManager()?.EndSkill();
                princess.SetNowMode(CharaMode.None);
            }
            Recycle(["princess"]);
        }
        Recycle(["friend", "friendT"]);
    }

    static void Recycle(string[] names)
    {
        foreach (var name in names)
            QorAvatarManager.Instance.Alive()?.RecycleAvatar(name);
    }

    /// <summary>
    /// A duration of 0 sets full opacity without a fade, for both values of the last flag.
    /// </summary>
    static void ShowAtOnce(QorAvatar figure)
    {
        figure.SetAlphaAnimation(1, 0, false);
        figure.SetAlphaAnimation(1, 0, true);
    }
}
