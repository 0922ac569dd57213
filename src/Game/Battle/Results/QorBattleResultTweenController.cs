namespace Vantoria.Game.Battle.Results;

/// <summary>Opens and closes a part of a cut-in.</summary>
public class QorBattleResultTweenController : Component
{
    public PositionTween? openTween, closeTween;

    /// <summary>Marks on an item: it can still be refined, or has reached the last level.</summary>
    public Sprite? MaxSprite, EndSprite;

    public void UpdateMaxState(bool isMax)
    {
        MaxSprite.Alive()?.Enabled = !isMax;
        EndSprite.Alive()?.Enabled = isMax;
    }
}
