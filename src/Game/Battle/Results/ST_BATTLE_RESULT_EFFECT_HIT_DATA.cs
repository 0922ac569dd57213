namespace Vantoria.Game.Battle.Results;

/// <summary>Called when a flight arrives.</summary>
public delegate void EffectHitMessage(ST_BATTLE_RESULT_EFFECT_HIT_DATA data);

/// <summary>Content of a flight: an item, and whether it is new.</summary>
public struct ST_BATTLE_RESULT_EFFECT_HIT_DATA(int data1, bool data2)
{
    public int data1 = data1;
    public bool data2 = data2;
}
