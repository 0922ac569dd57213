namespace Vantoria.Game.Net;

public partial class QorNetWorkVariable
{
    /// <summary>Base addresses of the game servers, by <see cref="StagingType"/>.</summary>
    public string[] serverUrlDefineHTTPS = [];

    public StagingType ST;

    public enum StagingType
    {
        /// <summary>Production.</summary>
        SALE = 0,
        ST1 = 1,
        ST2 = 2,
        ST4 = 3,
        ST3 = 4,
    }
}
