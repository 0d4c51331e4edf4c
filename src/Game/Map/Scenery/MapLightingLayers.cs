namespace Quillmere;

/// <summary>
/// Light and shadow of one map: two pictures as large as the map that lie on it. Dark maps also have darkness that stays
/// with the screen, with or without a hole for the player's lantern.
/// </summary>
public sealed class MapLightingLayers
{
    private const int LANTERN_TOP = -32;

    private readonly Layer _light = new("Light Layer", ZLayer.LightsLayer, "Failed to load light image: ");
    private readonly Layer _shadow = new("Shadow Layer", ZLayer.ShadowLayer, "Failed to load shadow image: ");
    private readonly Sprite? _blackout;

    /// <param name="shadowLayerOverride">Empty: the map's own, and so with the other.</param>
    public MapLightingLayers(int mapId, string shadowLayerOverride, string lightLayerOverride)
    {
        if (Database.MapSettings.Find(mapId) is not { } settings)
            return;
        var save = MainData.SaveData;
        if (!string.IsNullOrWhiteSpace(lightLayerOverride))
            CreateLightLayer(lightLayerOverride, save.LightLayerOpacity);
        else
            CreateLightLayer(settings.LightFileName, settings.LightLayerOpacity);
        if (!string.IsNullOrWhiteSpace(shadowLayerOverride))
            CreateShadowLayer(shadowLayerOverride, save.ShadowLayerOpacity);
        else
            CreateShadowLayer(settings.ShadowFileName, settings.ShadowLayerOpacity);
        if (settings.UseLantern)
            _blackout = Darkness("Lamplight Blackout Layer", "lamplight-pitchback", LANTERN_TOP);
        else if (settings.UseBlackout)
            _blackout = Darkness("Blackout Layer", "blackout_shadow", 0);
    }

    public bool Visible
    {
        get;
        set
        {
            field = value;
            _light.Visible = _shadow.Visible = value;
            _blackout?.Active = value;
        }
    } = true;

    public void Update(GameScreen screen)
    {
        _light.Update(screen);
        _shadow.Update(screen);
    }

    /// <summary>Lays a picture on the map in the place of the one before it. The next update moves it there.</summary>
    /// <param name="textureName">Empty: nothing changes.</param>
    /// <param name="opacity">In percent.</param>
    public void CreateShadowLayer(string textureName, int opacity) => _shadow.Create(textureName, opacity);

    /// <inheritdoc cref="CreateShadowLayer"/>
    public void CreateLightLayer(string textureName, int opacity) => _light.Create(textureName, opacity);

    /// <param name="textureName">Empty: the picture stays and only its opacity changes.</param>
    /// <param name="opacity">In percent. None: the map's own.</param>
    public void SetShadowLayer(GameScreen screen, string textureName, int? opacity)
    {
        var save = MainData.SaveData;
        if (textureName.Length > 0)
            save.ShadowLayerName = textureName;
        save.ShadowLayerOpacity = opacity ?? GameMap.Instance?.MapSettings?.ShadowLayerOpacity ?? 0;
        _shadow.Change(screen, textureName, save.ShadowLayerOpacity);
    }

    public void SetLightLayer(GameScreen screen, string textureName, int? opacity)
    {
        var save = MainData.SaveData;
        if (textureName.Length > 0)
            save.LightLayerName = textureName;
        save.LightLayerOpacity = opacity ?? GameMap.Instance?.MapSettings?.LightLayerOpacity ?? 0;
        _light.Change(screen, textureName, save.LightLayerOpacity);
    }

    public void Dispose()
    {
        _light.Destroy();
        _shadow.Destroy();
        _blackout?.Destroy();
    }

    private static Sprite Darkness(string name, string texture, int top) =>
        SpriteUtility.CreateSprite(GameScreen.MinPossibleScreenX, top, (int)ZLayer.ShadowLayer, ResourceUtility.LoadTexture("Picture", texture), name: name);

    /// <summary>One picture on the map.</summary>
    private sealed class Layer(string name, ZLayer order, string complaint)
    {
        private Sprite? _sprite;

        internal bool Visible
        {
            get;
            set
            {
                field = value;
                _sprite?.Active = value;
            }
        } = true;

        internal void Create(string textureName, int opacity)
        {
            if (string.IsNullOrWhiteSpace(textureName))
                return;
            Destroy();
            if (ResourceUtility.LoadEdition("Picture", textureName) is not { } texture)
            {
                Logging.LogError(complaint + textureName);
                return;
            }
            _sprite = new Sprite(name, null, texture.Whole) { Order = (int)order, Color = Color.White.WithAlpha(opacity / 100f), Active = Visible };
        }

        internal void Change(GameScreen screen, string textureName, int opacity)
        {
            Create(textureName, opacity);
            if (_sprite == null)
                return;
            _sprite.Color = Color.White.WithAlpha(opacity / 100f);
            Update(screen);
        }

        internal void Update(GameScreen screen)
        {
            _sprite?.Position = Tilemap.PlaceOnScreen(screen) - new Vector3(0, _sprite.Cell!.Height / SpriteUtility.PIXELS_PER_UNIT, 0);
        }

        internal void Destroy()
        {
            _sprite?.Destroy();
            _sprite = null;
        }
    }
}
