namespace Vantoria.Game.Battle.Results;

/// <summary>Opens and closes a part of a cut-in.</summary>
public class QorBattleResultTweenController : Component
{
    public PositionTween? openTween, closeTween;

    /// <summary>Over a thing that can still be refined, and over one that has come to its end.</summary>
    public Sprite? MaxSprite, EndSprite;

    public void UpdateMaxState(bool isMax)
    {
        MaxSprite.Alive()?.Enabled = !isMax;
        EndSprite.Alive()?.Enabled = isMax;
    }
}
