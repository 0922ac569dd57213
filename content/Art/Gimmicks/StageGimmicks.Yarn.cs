/*
 * Describes a toggle, which has a solid collider, and the loads, which share one recipe in Load
 * and have trigger colliders.
 */
using Vantoria.Content.Skills;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

// What hangs on the threads of the Long Yarn.
internal static partial class StageGimmicks
{
    /// <summary>
    /// The thimble is a copy of a load with kicks added. The other three loads have none, so unless
    /// their spot sets some, they strike with an ordinary enemy's attack.
    /// </summary>
    static Dictionary<string, Part> Yarn => new()
    {
        ["Toggle"] = new(Is<ThreadToggle>(toggle =>
        {
            (toggle.deadSkillName, toggle.recoveryDeadSkill) = (GimmickSkills.Of("ToggleComesOff"), GimmickSkills.Of("ToggleIsOff"));
            (toggle.landsSkillName, toggle.isNoSkillTarget) = (GimmickSkills.Of("Lands"), true);
        }), (0, .36f, .52f)) { Kicks = FallKicks },
        ["Thimble"] = Load("ThimbleFalls", "ThimbleLies") with { Kicks = FallKicks },
        ["Purse"] = Load("PurseFalls", "PurseLies"),
        ["Biscuit Tin"] = Load("BiscuitsFall", "BiscuitsLie"),
        ["Wool Sock"] = Load("SockFalls", "SockLies"),
    };

    /// <summary>Throws pass it; only its thread brings it down.</summary>
    static Part Load(string falls, string lies) => new(Is<QorDummyGimmick>(load =>
    {
        (load.deadSkillName, load.recoveryDeadSkill) = (GimmickSkills.Of(falls), GimmickSkills.Of(lies));
        // It is still given an enemy's health, so this flag must stay.
        load.Object.With<QorGimmickAttachData>(hangs => hangs.m_Unbreakable = true);
    }), (Gimmicks.LoadHeight, .6f, .7f)) { IsArea = true };
}
