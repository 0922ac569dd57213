namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>On a gimmick that throws damage back or cannot be broken.</summary>
public class QorGimmickAttachData : Component
{
    /// <summary>Share of the damage that is thrown back, for each level.</summary>
    public float m_DamageReflectRate = 0.0016f;

    /// <summary>By the level of the stage, from the first on.</summary>
    public List<int> m_DamageReflectLevels = [];

    public bool m_Unbreakable;

    public float DamageReflectRate => m_DamageReflectRate;

    public List<int> DamageReflectLevels => m_DamageReflectLevels;

    public bool Unbreakable => m_Unbreakable;
}
