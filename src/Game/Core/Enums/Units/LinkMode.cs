/*
 * Combines an anchor (root, node, centre) with Position or Trace, and with variants in number
 * blocks of their own.
 */
namespace Vantoria.Game.Core.Enums.Units;

/// <summary>How a skill object is attached to its owner.</summary>
public enum LinkMode
{
    None = 0,
    RootPosition = 1,
    RootTrace = 2,
    NodePosition = 3,
    NodeTrace = 4,
    CenterPosition = 5,
    CenterTrace = 6,
    /// <summary>
    /// The LR values up to 12 are the plain ones plus 6: NodeTrace 4 gives NodeTraceLR 10.
    /// </summary>
    RootPositionLR = 7,
    RootTraceLR = 8,
    NodePositionLR = 9,
    NodeTraceLR = 10,
    CenterPositionLR = 11,
    CenterTraceLR = 12,
    CameraTrace = 13,
    RootTraceModelScale = 14,
    NodeTraceModelScale = 15,
    NodeTraceModelScaleLR = 16,
    /// <summary>
    /// The SkillScale values are the plain ones plus 199: CenterTrace 6 gives 205.
    /// </summary>
    RootPositionSkillScale = 200,
    RootTraceSkillScale = 201,
    NodePositionSkillScale = 202,
    NodeTraceSkillScale = 203,
    CenterPositionSkillScale = 204,
    CenterTraceSkillScale = 205,
    MyTrace = 300,
    Custom = 1000,
}
