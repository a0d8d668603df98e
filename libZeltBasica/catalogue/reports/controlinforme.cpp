/*
 * Describes a control of a report to the catalogue and gives access to its geometry, alignment and
 * sub-report chain. The type of the control decides most of its behaviour: it names the control
 * and, through a table of masks, selects the properties that are shown. A sub-report is reached
 * through up to five object properties, where the choices for one follow from the object before
 * it. The visibility, choice and post-set callbacks work together to keep that chain without gaps,
 * and the readers at the end of the code stop at its first empty link.
 */
#include "controlinforme.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"
#include "catalogue/reports/seccioninforme.h"
#include "model/values/vcenumlist.h"

// Indexed by EMITipoControlInforme, as are the icons below. For example SubInforme has the value 5
// and takes the sixth text and the icon tc_subinforme. A new type needs an entry at the same
// position in both tables.
static constexpr char const *aszTiposControlInforme[] = {
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Texto"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Texto enriquecido"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Dibujo estático"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Campo objeto dibujo"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Figura"), QT_TRANSLATE_NOOP("MapControlInformeTipos", "SubInforme"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Código de barras"),
    QT_TRANSLATE_NOOP("MapControlInformeTipos", "Secuencia de escape")
};
const VCTextosEnum _apszMOControlInformeTipos("MapControlInformeTipos", aszTiposControlInforme);

static constexpr char const *const _apszIcoMOControlInformeTipos[] = {
    "tc_textoestatico", "tc_textbox", "tc_dibujo", "tc_objetodibujo", "tc_figura", "tc_subinforme", "tc_codigobarras",
    "tc_secuenciaescape"
};

static constexpr char const *aszTiposDeFigura[] = {
    QT_TRANSLATE_NOOP("MapControlInformeTiposDeFigura", "Línea horizontal"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposDeFigura", "Línea vertical"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposDeFigura", "Rectángulo"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposDeFigura", "Rectángulo redondeado"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposDeFigura", "Elipse")
};
const VCTextosEnum _apszMOControlInformeTiposDeFigura("MapControlInformeTiposDeFigura", aszTiposDeFigura);

static constexpr char const *aszTiposBarCode[] = {
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Ean13"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Ean8"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "UPC"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Code39"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Code39ext"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Interleaved25"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Codabar"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Code128"),
    QT_TRANSLATE_NOOP("MapControlInformeTiposBarCode", "Code11")
};
const VCTextosEnum _apszMOControlInformeTiposBarCode("MapControlInformeTiposBarCode", aszTiposBarCode);

using T = EMITipoControlInforme;

// For each property the types of control that show it.
static constexpr quint64 nConFondo = Mascara(T::Texto, T::DibujoEstatico, T::CampoObjetoDibujo, T::Figura, T::CodigoDeBarras);
// The index is the number of the property, so the order must be that of aFilasControlInforme. A
// mask of 0 hides a property for every type of control. The colour rows that use nConFondo, for
// example, appear for a barcode but not for an escape sequence.
static constexpr quint64 anVisibles[] = {
    MascaraTodos, MascaraTodos, MascaraTodos, MascaraTodos, MascaraTodos,          // type and position
    Mascara(T::Texto, T::CodigoDeBarras, T::SecuenciaDeEscape),                    // content
    Mascara(T::TextoEnriquecido), Mascara(T::CampoObjetoDibujo), Mascara(T::DibujoEstatico), MascaraTodos,
    nConFondo, nConFondo, Mascara(T::Figura), 0, nConFondo | Mascara(T::SubInforme),   // colours
    0, 0, 0, 0, 0,                                                                 // border
    Mascara(T::Texto), Mascara(T::Texto), Mascara(T::Texto), Mascara(T::Texto), 0,
    Mascara(T::Texto, T::TextoEnriquecido, T::SubInforme), Mascara(T::Texto, T::SubInforme), Mascara(T::Texto, T::SubInforme),
    Mascara(T::DibujoEstatico, T::CampoObjetoDibujo), Mascara(T::Figura), Mascara(T::Figura),
    Mascara(T::SubInforme), Mascara(T::SubInforme), Mascara(T::SubInforme), Mascara(T::SubInforme), Mascara(T::SubInforme),
    Mascara(T::CodigoDeBarras), Mascara(T::CodigoDeBarras), 0
};
// This catches a missing or surplus mask when compiling. It compares counts alone, so two masks in
// the wrong order still pass.
static_assert(std::size(anVisibles) == std::size(aFilasControlInforme), "one for each row");

// The identifier is the descriptive text of the type, so a change of type replaces whatever
// identifier the control had.
static void PonIdentificadorDeTipo(VCMapObjeto *pControl)
{
    const VCIdentificadorPrimario id(GetDescripcionTipoControlInforme(GetTipoControlInforme(pControl)));
    pControl->SetIdentificadorOnly(id, true);            // no property refers to a control of a report
}

// A new control starts with black on white. The identifier is set here too, because the post-set
// callback sets it just when the type property changes.
static void OnInitControlInforme(VCMapObjeto *pControl)
{
    pControl->SetDataPropiedadOnly(FilaControlInforme::ColorDeFondo, VCColor(Qt::white));
    pControl->SetDataPropiedadOnly(FilaControlInforme::ColorDePrimerPlano, VCColor(Qt::black));
    PonIdentificadorDeTipo(pControl);
}

// The type is shown but not enabled. Code can still set it, and PostSetPropiedadControlInforme
// then adjusts the identifier.
static bool IsEnablePropiedadControlInforme(int n, VCMapObjeto *)
{
    return n != FilaControlInforme::Tipo;
}

// Two tests apply in turn: the mask of the control's type, and for the second to fifth objects
// also the state of the chain.
static bool IsVisiblePropiedadControlInforme(int n, VCMapObjeto *pControl)
{
    // A property outside the table has no mask to consult and counts as visible. The test also
    // protects the index below.
    if (n < 0 || n >= int(std::size(anVisibles)))
        return true;
    if (!EnMascara(int(GetTipoControlInforme(pControl)), anVisibles[n]))
        return false;
    // The first object has no predecessor, so the mask alone decides for it, as for the properties
    // outside the chain.
    if (n <= FilaControlInforme::Objeto1 || n > FilaControlInforme::Objeto5)
        return true;
    // Object indexes start at 0, so n - 1 - Objeto1 is the index of the previous object: for
    // Objeto3 it is 1, which is Objeto2. The next property thus appears once the one before it is
    // filled.
    VCIdentificadorTotal const &anterior = GetIdObjetoControlInforme(pControl, n - 1 - FilaControlInforme::Objeto1);
    return !anterior.IsEmpty() && anterior.GetTipo() != EMITipoMapObjeto::Informe;     // a report is the last object
}

// The choices for an object depend on the one before, so changing an object clears the next
// one. Its setter then clears the one after it.
static void PostSetPropiedadControlInforme(int n, VCMapObjeto *pControl)
{
    using F = FilaControlInforme;
    // If Objeto2 changes while Objeto3 and Objeto4 are set, index 2 is tested, which is Objeto3,
    // and that property is emptied. The cascade ends where the next identifier leads to no object,
    // and Objeto5 has no successor to clear.
    if (n == F::Tipo)
        PonIdentificadorDeTipo(pControl);
    else if (n >= F::Objeto1 && n < F::Objeto5 && GetIdObjetoControlInforme(pControl, n + 1 - F::Objeto1).GetMapObjeto())
        pControl->SetDataPropiedad(n + 1, VCIdentificadorTotal());
}

// Offers the objects that can follow at one position of the chain. The first position starts from
// a list of the control's associated table, later ones from the destination of the previous
// object.
static void GetItemsPropiedadControlInforme(int n, VCMapObjeto *pControl, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pControl->GetCaja();
    // Properties outside the chain take the general route for references. The chain goes there too
    // when the control has no box, since the search below is made in the box.
    if (n < FilaControlInforme::Objeto1 || n > FilaControlInforme::Objeto5 || !pCaja) {
        GetItemsReferencia(n, pControl, lista);
        return;
    }
    EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Lista;
    VCIdentificadorRef tabla = GetIDTablaAsociada(pControl);
    if (n > FilaControlInforme::Objeto1) {
        // Both the first object and the direct predecessor are looked at. If the first is empty or
        // the predecessor leads to no object, there is no starting point and the list stays empty,
        // without even the entry for none.
        VCMapObjeto const *pAnterior = GetIdObjetoControlInforme(pControl, 0).IsEmpty()
            ? nullptr : GetIdObjetoControlInforme(pControl, n - 1 - FilaControlInforme::Objeto1).GetMapObjeto();
        if (!pAnterior)
            return;
        // The destination of the previous object becomes the origin for this one. The table is
        // handed over in the same call, so this has to come before the search that uses both.
        eOrigen = pAnterior->GetDestino(tabla);
        // The entry for none is added for the second to fifth objects, which lets a chain end
        // early. The first position does not get it here.
        lista.addItemNinguno(QVariant::fromValue(VCIdentificadorTotal()));
    }
    QList<VCMapObjeto const *> disparables, ofrecidos;
    pCaja->GetAllObjetosDisparablesSegunOrigen(eOrigen, tabla, disparables);
    // Objects that can be parked are left out, except reports. The descriptor of reports has the
    // Aparcable style, and a report must be on offer because it is what ends the chain.
    for (VCMapObjeto const *pObjeto : qAsConst(disparables)) {
        if (!pObjeto->EsAparcable() || pObjeto->GetTipo() == EMITipoMapObjeto::Informe)
            ofrecidos.append(pObjeto);
    }
    AddItemsIdTotal(ofrecidos, lista);
}

const VCMapinfo _MapinfoControlInforme = {
    .eTipo = EMITipoMapObjeto::ControlInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x0FFF,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasControlInforme,
    .nPropiedades = int(std::size(aFilasControlInforme)),
    .anPosiciones = anPosicionesControlInforme.data(),
    .OnInit = OnInitControlInforme,
    .IsEnablePropiedad = IsEnablePropiedadControlInforme,
    .IsVisiblePropiedad = IsVisiblePropiedadControlInforme,
    .PostSetPropiedad = PostSetPropiedadControlInforme,
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
    .GetItemsPropiedad = GetItemsPropiedadControlInforme,
};

QString GetDescripcionTipoControlInforme(EMITipoControlInforme eTipo) { return _apszMOControlInformeTipos.Texto(int(eTipo)); }

// The type is passed as a plain number, together with the table of icons that runs parallel to the
// enumeration.
void GetMimeSourceIcosTipoControlInforme(EMITipoControlInforme eTipo, QString &szPath)
{
    PonIconoRecurso(_apszIcoMOControlInformeTipos, int(eTipo), szPath);
}

QString GetDescripcionTipoDeFiguraControlInforme(VCMapObjeto const *pControl)
{
    return _apszMOControlInformeTiposDeFigura.Texto(int(GetTipoDeFiguraControlInforme(pControl)));
}

QString GetDescripcionTipoBarCodeControlInforme(EMITipoBarCode eTipo) { return _apszMOControlInformeTiposBarCode.Texto(int(eTipo)); }
bool TieneContenidoControlInforme(VCMapObjeto const *pControl) { return !GetContenidoControlInforme(pControl).IsEmpty(); }
bool TieneCampoObjetoTextoControlInforme(VCMapObjeto const *pControl) { return !GetCampoObjetoTextoControlInforme(pControl).IsEmpty(); }
bool TieneCampoDibujoControlInforme(VCMapObjeto const *pControl) { return !GetCampoDibujoControlInforme(pControl).IsEmpty(); }
bool TieneCondicionVisibleControlInforme(VCMapObjeto const *pControl) { return !GetVisibleControlInforme(pControl).IsEmpty(); }
VCImagen const *GetImagenDibujoControlInforme(VCMapObjeto const *pControl) { return GetImagenDibujo(GetDibujoControlInforme(pControl)); }

// The result mixes two Qt flag sets in one int, alignment and text flags, which is the form that
// QPainter::drawText accepts.
int GetAlineamientoQtControlInforme(VCMapObjeto const *pControl)
{
    int nFlags = int(AlineacionGenericToQt(GetAlineamientoHorizontalControlInforme(pControl), GetAlineamientoVerticalControlInforme(pControl)));
    // A text gets exactly one of the two flags: word wrap if it is multiline, otherwise a single
    // line. Other types keep the bare alignment.
    if (GetTipoControlInforme(pControl) == T::Texto)
        nFlags |= GetMultilineaControlInforme(pControl) ? Qt::TextWordWrap : Qt::TextSingleLine;
    return nFlags;
}

Qt::Orientation GetOrientacionQtControlInforme(VCMapObjeto const *pControl)
{
    return OrientacionGenericToQt(GetOrientacionControlInforme(pControl));
}

// --- Geometry ----------------------------------------------------------------------------------------------------------

QRect GetRectControlInforme(VCMapObjeto const *pControl)
{
    return {GetXControlInforme(pControl), GetYControlInforme(pControl), GetAnchoControlInforme(pControl), GetAltoControlInforme(pControl)};
}

// Position and size are converted one by one, not the corners, so a change in how one value is
// converted does not move the others.
QRect GetRectPixelsControlInforme(VCMapObjeto const *pControl, int nPorPulgada)
{
    return {GetXPixelsControlInforme(pControl, nPorPulgada), GetYPixelsControlInforme(pControl, nPorPulgada),
            GetAnchoPixelsControlInforme(pControl, nPorPulgada), GetAltoPixelsControlInforme(pControl, nPorPulgada)};
}

// Positions and sizes are stored in hundredths of an inch. A width of 650 is 6.5 inches, which
// makes 624 pixels on a device with 96 pixels per inch.
int GetXPixelsControlInforme(VCMapObjeto const *pControl, int nPorPulgada) { return PixelsInforme(GetXControlInforme(pControl), nPorPulgada); }
int GetYPixelsControlInforme(VCMapObjeto const *pControl, int nPorPulgada) { return PixelsInforme(GetYControlInforme(pControl), nPorPulgada); }
int GetAnchoPixelsControlInforme(VCMapObjeto const *pControl, int nPorPulgada) { return PixelsInforme(GetAnchoControlInforme(pControl), nPorPulgada); }
int GetAltoPixelsControlInforme(VCMapObjeto const *pControl, int nPorPulgada) { return PixelsInforme(GetAltoControlInforme(pControl), nPorPulgada); }
// The pixel setters convert back to hundredths before storing, so 624 pixels at 96 per inch become
// 650. nPorPulgada must be that of the device on which the pixels were measured.
void SetXPixelsControlInforme(VCMapObjeto *pControl, int nPixels, int nPorPulgada) { SetXControlInforme(pControl, CentesimasInforme(nPixels, nPorPulgada)); }
void SetYPixelsControlInforme(VCMapObjeto *pControl, int nPixels, int nPorPulgada) { SetYControlInforme(pControl, CentesimasInforme(nPixels, nPorPulgada)); }
void SetAnchoPixelsControlInforme(VCMapObjeto *pControl, int nPixels, int nPorPulgada) { SetAnchoControlInforme(pControl, CentesimasInforme(nPixels, nPorPulgada)); }
void SetAltoPixelsControlInforme(VCMapObjeto *pControl, int nPixels, int nPorPulgada) { SetAltoControlInforme(pControl, CentesimasInforme(nPixels, nPorPulgada)); }

// --- Sub-report --------------------------------------------------------------------------------------------------------

VCIdentificadorTotal const &GetIdObjetoControlInforme(VCMapObjeto const *pControl, int n)
{
    // The object properties have consecutive numbers, so n from 0 to 4 is simply added to Objeto1.
    // Any other n gives the shared empty value, which callers read as the end of the chain.
    return n >= 0 && n < NumeroObjetosControlInforme ? ValorFila<VCIdentificadorTotal>(pControl, FilaControlInforme::Objeto1 + n)
                                                     : ValorVacio<VCIdentificadorTotal>();
}

// False for an index outside the chain, in which case nothing is stored; otherwise the result of
// the property setter, which also leads to the clearing of later objects.
bool SetIdObjetoControlInforme(VCMapObjeto *pControl, int n, VCIdentificadorTotal const &id)
{
    return n >= 0 && n < NumeroObjetosControlInforme && pControl->SetDataPropiedad(FilaControlInforme::Objeto1 + n, id);
}

void GetIdObjetosControlInforme(VCMapObjeto const *pControl, QList<VCIdentificadorTotal> &ids)
{
    ids.clear();
    // Stops at the first empty identifier, so the list has no gaps and anything stored beyond one
    // is ignored.
    for (int i = 0; i < NumeroObjetosControlInforme && !GetIdObjetoControlInforme(pControl, i).IsEmpty(); i++)
        ids.append(GetIdObjetoControlInforme(pControl, i));
}

void SetIdObjetosControlInforme(VCMapObjeto *pControl, QList<VCIdentificadorTotal> const &ids)
{
    // The order must be ascending, because setting one object can clear the next. Going backwards
    // would wipe identifiers just written. QList::value gives a default identifier past the end of
    // a shorter list, so the remaining positions are emptied, and entries after the fifth are not
    // used.
    for (int i = 0; i < NumeroObjetosControlInforme; i++)
        SetIdObjetoControlInforme(pControl, i, ids.value(i));
}

// Walks the chain up to the first report in it. A chain that is empty, or that does not reach a
// report yet, gives null.
VCMapObjeto *GetMapObjetoInformeFinalControlInforme(VCMapObjeto const *pControl)
{
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosControlInforme(pControl, ids);
    for (VCIdentificadorTotal const &id : qAsConst(ids)) {
        if (id.GetTipo() == EMITipoMapObjeto::Informe)
            return id.GetMapObjeto();
    }
    return nullptr;
}
