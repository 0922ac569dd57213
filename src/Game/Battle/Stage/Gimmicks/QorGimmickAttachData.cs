namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Settings of a gimmick that reflects damage or cannot be destroyed.</summary>
public class QorGimmickAttachData : Component
{
    /// <summary>Share of the damage that is thrown back, for each level.</summary>
    public float m_DamageReflectRate = 0.0016f;

    /// <summary>Reflection by the level of the stage, from the first on.</summary>
    public List<int> m_DamageReflectLevels = [];

    public bool m_Unbreakable;

    public float DamageReflectRate => m_DamageReflectRate;

    public List<int> DamageReflectLevels => m_DamageReflectLevels;

    public bool Unbreakable => m_Unbreakable;
}
