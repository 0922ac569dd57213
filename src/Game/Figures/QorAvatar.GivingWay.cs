namespace Vantoria.Game.Figures;

// A struck figure gives way for a moment. Only the body that is seen moves: whoever stands beside the unit is not flung away by it, and the next blow
// finds it where it was.
public partial class QorAvatar
{
    /// <summary>Seconds before it comes back.</summary>
    const float GivingWayTime = 0.14f;

    /// <summary>Share of the way in a second, at first.</summary>
    const float GivingWaySpeed = 18;

    const float AsGoodAsBack = 0.005f;

    /// <summary>Seconds after a blow until the figure stands upright again. The first blow of several tells where they come from.</summary>
    const float ReelingTime = 1;

    /// <summary>Along the stage: where the body is, and where it goes.</summary>
    float givenWay, givesWayTo;

    float givesWayUntil, reelsUntil;
    bool isStruckFromBehind;

    /// <param name="along">Distance along the stage; it grows with the unit.</param>
    public void GiveWay(float along, bool fromBehind)
    {
        (givesWayTo, givesWayUntil) = (along, Time.Now + GivingWayTime);
        if (Time.Now >= reelsUntil)
            isStruckFromBehind = fromBehind;
        reelsUntil = Time.Now + ReelingTime;
    }

    void AdvanceGivingWay()
    {
        if (givenWay == 0 && givesWayTo == 0)
            return;
        if (Time.Now >= givesWayUntil)
            givesWayTo = 0;
        givenWay += (givesWayTo - givenWay) * (1 - MathF.Exp(-GivingWaySpeed * Time.Frame));
        if (givesWayTo == 0 && MathF.Abs(givenWay) < AsGoodAsBack)
            givenWay = 0;
        UpdateOffsetX();
    }
}
