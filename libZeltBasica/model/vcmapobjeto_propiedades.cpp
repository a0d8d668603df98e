// The property values of map objects. They are stored in one block of memory, at the offsets in the kind's descriptor.
#include "vcmapobjeto.h"
#include "catalogue/genericos.h"
#include "catalogue/reglas.h"
#include "model/tiposdedato.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>
#include <QRecursiveMutex>
#include <cstdlib>
#include <memory>

// --- Property rows -----------------------------------------------------------------------------------------------------

static VCMapinfoPropiedad const *FilaDe(EMITipoMapObjeto eTipo, int n)
{
    // The kind is checked before it serves as an index. Null for a row outside the table is what
    // lets the functions below accept any row number.
    if (!EsTipoMapObjeto(eTipo) || n < 0 || n >= _apMapinfoObjetos[int(eTipo)]->nPropiedades)
        return nullptr;
    return &_apMapinfoObjetos[int(eTipo)]->aPropiedades[n];
}

// Gives the first row of the table, without its length; GetNumeroPropiedades() supplies that.
VCMapinfoPropiedad const *GetMapPropiedad(EMITipoMapObjeto eTipo)
{
    return EsTipoMapObjeto(eTipo) ? _apMapinfoObjetos[int(eTipo)]->aPropiedades : nullptr;
}

VCMapinfoPropiedad const *VCMapObjeto::Fila(int n) const
{
    return FilaDe(m_eTipo, n);
}

int VCMapObjeto::GetNumeroPropiedades(EMITipoMapObjeto eTipo)
{
    // Zero for an invalid kind, so a loop over its rows doesn't run.
    return EsTipoMapObjeto(eTipo) ? _apMapinfoObjetos[int(eTipo)]->nPropiedades : 0;
}

void VCMapObjeto::GetNombrePropiedad(EMITipoMapObjeto eTipo, int n, QString &szNombre)
{
    VCMapinfoPropiedad const *pFila = FilaDe(eTipo, n);
    // The numbers -1 and -2 aren't rows of the table, yet they have names. The macro only marks
    // the texts for translation; translate() looks them up at each call, in the language then
    // installed.
    char const *sz = pFila ? pFila->szNombre
        : n == -1          ? QT_TRANSLATE_NOOP("VCMapObjeto", "Origen")
        : n == -2          ? QT_TRANSLATE_NOOP("VCMapObjeto", "Destino")
                           : nullptr;
    szNombre = sz ? QCoreApplication::translate("VCMapObjeto", sz) : QString();
}

QString VCMapObjeto::GetNombrePropiedadComun(EPropiedadComun ePropiedad)
{
    // The value of EPropiedadComun is the index in this array, so the order of both must stay the
    // same.
    static constexpr char const *aszNombres[] = {
        QT_TRANSLATE_NOOP("VCMapObjeto", "Identificador"), QT_TRANSLATE_NOOP("VCMapObjeto", "Nombre"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Estilos"), QT_TRANSLATE_NOOP("VCMapObjeto", "Comentarios"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla asociada"),
    };
    const int n = ePropiedad;
    return n >= 0 && n < int(std::size(aszNombres)) ? QCoreApplication::translate("VCMapObjeto", aszNombres[n]) : QString();
}

EMITipoDeDato VCMapObjeto::GetTipoDeDatoPropiedad(EMITipoMapObjeto eTipo, int n)
{
    VCMapinfoPropiedad const *pFila = FilaDe(eTipo, n);
    return pFila ? pFila->eDato : EMITipoDeDato::Ninguno;
}

EMITipoMapObjeto VCMapObjeto::GetTipoMapObjetoPropiedad(EMITipoMapObjeto eTipo, int n)
{
    VCMapinfoPropiedad const *pFila = FilaDe(eTipo, n);
    return pFila ? pFila->eRefiere : EMITipoMapObjeto::Ninguno;
}

EMITipoEditor VCMapObjeto::GetTipoEditorPropiedad(EMITipoMapObjeto eTipo, int n)
{
    VCMapinfoPropiedad const *pFila = FilaDe(eTipo, n);
    return pFila ? pFila->eEditor : EMITipoEditor::PorTipo;
}

// --- Rules of the kind for a property -------------------------------------------------------------------------------------

bool VCMapObjeto::IsEnablePropiedad(int n)
{
    // The user's editors can't change a computed value, whatever the kind says. After that the
    // kind can refuse, and a hidden row is never enabled.
    if (GetTipoEditorPropiedad(m_eTipo, n) == EMITipoEditor::Calculada)
        return false;
    if (Mapinfo().IsEnablePropiedad && !Mapinfo().IsEnablePropiedad(n, this))
        return false;
    return IsVisiblePropiedad(n);
}

bool VCMapObjeto::IsVisiblePropiedad(int n)
{
    // An insertion point hides all its rows, which also disables them through IsEnablePropiedad().
    // A kind without a function of its own shows every row.
    return !TieneEstilo(PuntoInsercion) && (!Mapinfo().IsVisiblePropiedad || Mapinfo().IsVisiblePropiedad(n, this));
}

void VCMapObjeto::GetTablaPropiedad(int n, VCIdentificadorRef &tabla)
{
    // Without a function of the kind, the reference is reset, so that the caller doesn't keep a
    // table from an earlier call.
    if (Mapinfo().GetTablaPropiedad)
        Mapinfo().GetTablaPropiedad(n, this, tabla);
    else
        tabla = VCIdentificadorRef();
}

// Lists the choices that the kind offers for a row, or else all values of its enumeration.
void VCMapObjeto::GetItemsPropiedad(int n, VCEnumList &lista)
{
    // Emptied first, because the test below takes an empty list to mean that the kind offered
    // nothing.
    lista = VCEnumList();
    if (Mapinfo().GetItemsPropiedad)
        Mapinfo().GetItemsPropiedad(n, this, lista);
    VCMapinfoPropiedad const *pFila = Fila(n);
    if (lista.m_aszTextos.isEmpty() && pFila && pFila->pTextos)
        pFila->pTextos->AddItems(lista);
}

VCMapObjeto *VCMapObjeto::GetObjetoPropiedad(int n) const
{
    // The :: is needed: without it the name would find this method and not the general function.
    return Mapinfo().GetObjetoPropiedad ? Mapinfo().GetObjetoPropiedad(n, this) : ::GetObjetoPropiedad(n, this);
}

EMITipoDeDato VCMapObjeto::ResuelveTipoDeDatoPropiedad(int n) const
{
    const EMITipoDeDato eDato = GetTipoDeDatoPropiedad(m_eTipo, n);
    // Only rows whose type depends on the object are passed to the kind. For other rows the type
    // in the descriptor is final.
    if (eDato != EMITipoDeDato::SegunObjeto || !Mapinfo().ResuelvePropiedadVariable)
        return eDato;
    EMITipoMapObjeto eRefiere = GetTipoMapObjetoPropiedad(m_eTipo, n);
    EMITipoEditor eEditor = GetTipoEditorPropiedad(m_eTipo, n);
    return Mapinfo().ResuelvePropiedadVariable(n, this, &eRefiere, &eEditor);
}

EMITipoMapObjeto VCMapObjeto::ResuelveTipoMapObjetoPropiedad(int n) const
{
    // Both variables start with the descriptor's values, which remain valid if the kind isn't
    // asked or doesn't change them. The kind fills both, though only one is returned here.
    EMITipoMapObjeto eRefiere = GetTipoMapObjetoPropiedad(m_eTipo, n);
    EMITipoEditor eEditor = GetTipoEditorPropiedad(m_eTipo, n);
    if (GetTipoDeDatoPropiedad(m_eTipo, n) == EMITipoDeDato::SegunObjeto && Mapinfo().ResuelvePropiedadVariable)
        Mapinfo().ResuelvePropiedadVariable(n, this, &eRefiere, &eEditor);
    return eRefiere;
}

EMITipoEditor VCMapObjeto::ResuelveTipoEditorPropiedad(int n) const
{
    EMITipoMapObjeto eRefiere = GetTipoMapObjetoPropiedad(m_eTipo, n);
    EMITipoEditor eEditor = GetTipoEditorPropiedad(m_eTipo, n);
    if (GetTipoDeDatoPropiedad(m_eTipo, n) == EMITipoDeDato::SegunObjeto && Mapinfo().ResuelvePropiedadVariable)
        Mapinfo().ResuelvePropiedadVariable(n, this, &eRefiere, &eEditor);
    return eEditor;
}

// --- Reading ---------------------------------------------------------------------------------------------------------------

// Computes a calculated row. Several threads may read it at the same time: hence the mutex, and the
// kinds write a value only if it has changed.
void VCMapObjeto::RenuevaCalculada(int n) const
{
    // Ordinary rows leave before the mutex is touched, so reading them doesn't make threads wait.
    if (GetTipoEditorPropiedad(m_eTipo, n) != EMITipoEditor::Calculada || !Mapinfo().AutoCalculaPropiedad)
        return;
    // One mutex serves all objects. It is recursive because the computation of a row can read
    // another calculated row, which comes back here on the same thread.
    static QRecursiveMutex mutex;
    QMutexLocker cerrojo(&mutex);
    Mapinfo().AutoCalculaPropiedad(n, const_cast<VCMapObjeto *>(this));
}

// Brings a calculated row up to date before giving its address. The result is null if the row
// doesn't exist or its type stores nothing.
void const *VCMapObjeto::GetDataPropiedad(int n) const
{
    RenuevaCalculada(n);
    VCOperacionesDato const *pDato = OperacionesDato(GetTipoDeDatoPropiedad(m_eTipo, n));
    return pDato ? pDato->ValorConst(HuecoPropiedad(n)) : nullptr;
}

void *VCMapObjeto::GetDataPropiedad(int n)
{
    RenuevaCalculada(n);
    VCOperacionesDato const *pDato = OperacionesDato(GetTipoDeDatoPropiedad(m_eTipo, n));
    // Valor() gives access for writing, and a write through this pointer passes none of the checks
    // and notifications of PonDataPropiedad().
    return pDato ? pDato->Valor(HuecoPropiedad(n)) : nullptr;
}

QVariant VCMapObjeto::variantDataPropiedad(int n) const
{
    VCOperacionesDato const *pDato = OperacionesDato(GetTipoDeDatoPropiedad(m_eTipo, n));
    return pDato ? pDato->Variante(GetDataPropiedad(n)) : QVariant();
}

// Texts and values are parallel lists: the index of the first accepted value selects the text. An
// empty string means that no choice matches.
static QString TextoDeEleccion(VCEnumList const &lista, std::function<bool(QVariant const &)> const &esEsta)
{
    for (int i = 0; i < lista.m_aValores.size(); i++) {
        if (esEsta(lista.m_aValores[i]))
            return lista.m_aszTextos[i];
    }
    return QString();
}

QString VCMapObjeto::GetDataPropiedadTextoEnum(int n)
{
    const EMITipoDeDato eDato = GetTipoDeDatoPropiedad(m_eTipo, n);
    // The range test depends on the order of EMITipoDeDato: the integer types must stay together
    // between Entero8 and Natural32. Rows whose type depends on the object also pass, since they
    // can hold a choice.
    if (eDato != EMITipoDeDato::SegunObjeto && (eDato < EMITipoDeDato::Entero8 || eDato > EMITipoDeDato::Natural32))
        return QString();
    const int nValor = variantDataPropiedad(n).toInt();
    VCEnumList lista;
    GetItemsPropiedad(n, lista);
    return TextoDeEleccion(lista, [nValor](QVariant const &valor) { return valor.toInt() == nValor; });
}

QString VCMapObjeto::GetDataPropiedadDescripcionString(int n) const
{
    // The counterpart of GetDataPropiedadTextoEnum() for choices stored as text: the values are
    // compared as strings, not as integers.
    const EMITipoDeDato eDato = GetTipoDeDatoPropiedad(m_eTipo, n);
    if (eDato != EMITipoDeDato::SegunObjeto && eDato != EMITipoDeDato::Texto)
        return QString();
    const QString szValor = variantDataPropiedad(n).toString();
    VCEnumList lista;
    // The cast is needed because GetItemsPropiedad() isn't const.
    const_cast<VCMapObjeto *>(this)->GetItemsPropiedad(n, lista);
    return TextoDeEleccion(lista, [&szValor](QVariant const &valor) { return valor.toString() == szValor; });
}

bool VCMapObjeto::EsIgualDataPropiedad(int n, void const *pValor) const
{
    VCOperacionesDato const *pDato = OperacionesDato(GetTipoDeDatoPropiedad(m_eTipo, n));
    // Reads through GetDataPropiedad(), so a calculated row is computed before the comparison.
    // False if the row has no stored value.
    return pDato && pDato->Igual(GetDataPropiedad(n), pValor);
}

// --- Writing ---------------------------------------------------------------------------------------------------------------

bool VCMapObjeto::EsDatoApropiado(int n, EMITipoDeDato eDato, void *pValor)
{
    VCMapinfoPropiedad const *pFila = Fila(n);
    if (!pFila || pFila->eDato != eDato)
        return false;
    // A calculated row is accepted without a comparison and without asking the kind.
    if (pFila->eEditor == EMITipoEditor::Calculada)
        return true;
    // The order matters: the kind is asked only about a value that differs from the present one,
    // and it may alter *pValor while it answers.
    return !EsIgualDataPropiedad(n, pValor) && (!Mapinfo().PreSetPropiedad || Mapinfo().PreSetPropiedad(n, this, pValor));
}

// Returns true only if a value was stored. An unknown row, a type that doesn't fit, a value equal
// to the present one and a refusal by the kind all give false. Without bConReglas the object isn't
// prepared for the change, PostSetPropiedad() isn't called and the object isn't marked as
// modified, but PreSetPropiedad() still applies.
bool VCMapObjeto::PonDataPropiedad(int n, EMITipoDeDato eDato, void const *pValor, bool bConReglas)
{
    VCMapinfoPropiedad const *pFila = Fila(n);
    if (!pFila)
        return false;
    // A plain text can be written to each type between SegunObjeto and SendaScript, so the caller
    // needn't know the exact one. This depends on the order of EMITipoDeDato.
    if (eDato == EMITipoDeDato::Texto && pFila->eDato >= EMITipoDeDato::SegunObjeto && pFila->eDato <= EMITipoDeDato::SendaScript)
        eDato = pFila->eDato;
    VCOperacionesDato const *pDato = OperacionesDato(eDato);
    const bool bCalculada = pFila->eEditor == EMITipoEditor::Calculada;
    // Calculated rows skip the comparison because it would read the row and so start its
    // computation again, without end if the kind stores its result through this method.
    if (pFila->eDato != eDato || !pDato || (!bCalculada && EsIgualDataPropiedad(n, pValor)))
        return false;
    // Comes before anything is written, and before the kind sees the new value.
    if (bConReglas && !bCalculada)
        AseguraModificable();

    // PreSetPropiedad() may change the value: it gets a copy, which is then stored.
    const std::unique_ptr<void, void (*)(void *)> copia(Mapinfo().PreSetPropiedad ? pDato->Copia(pValor) : nullptr, pDato->Libera);
    if (copia) {
        // The second comparison is for a value that the kind has altered. If the row holds "ABC"
        // and the kind turns "abc" into "ABC", nothing changes and the object isn't marked as
        // modified.
        if (!EsDatoApropiado(n, eDato, copia.get()) || (!bCalculada && EsIgualDataPropiedad(n, copia.get())))
            return false;
        pValor = copia.get();
    }
    pDato->Asigna(pDato->Valor(HuecoPropiedad(n)), pValor);
    // Calculated rows are stored while somebody reads them. Reading mustn't discard derived data
    // or mark the object as modified.
    if (!bCalculada)
        OlvidaDerivados();
    if (bConReglas) {
        // The kind is told only after the value is in place and derived data is forgotten, so it
        // can read the new state.
        if (Mapinfo().PostSetPropiedad)
            Mapinfo().PostSetPropiedad(n, this);
        if (!bCalculada)
            SetModified();
    }
    return true;
}

// Takes the value without a comparison and without PreSetPropiedad(), so the object is marked as
// modified even if both values were equal. Row n must have the same type in pOtro, because the
// values are passed as untyped pointers.
void VCMapObjeto::SetDataPropiedadFrom(int n, VCMapObjeto const *pOtro)
{
    VCMapinfoPropiedad const *pFila = Fila(n);
    if (!pFila || pFila->eEditor == EMITipoEditor::Calculada)
        return;
    AseguraModificable();
    if (VCOperacionesDato const *pDato = OperacionesDato(pFila->eDato))
        pDato->Asigna(pDato->Valor(HuecoPropiedad(n)), pOtro->GetDataPropiedad(n));
    OlvidaDerivados();
    if (Mapinfo().PostSetPropiedad)
        Mapinfo().PostSetPropiedad(n, this);
    SetModified();
}

void VCMapObjeto::ClearDataPropiedad(int n)
{
    VCMapinfoPropiedad const *pFila = Fila(n);
    VCOperacionesDato const *pDato = pFila ? OperacionesDato(pFila->eDato) : nullptr;
    // Calculated rows keep their value. No rule of the kind runs and the object isn't marked as
    // modified; that is left to the caller.
    if (pDato && pFila->eEditor != EMITipoEditor::Calculada)
        pDato->Vacia(HuecoPropiedad(n));
    OlvidaDerivados();
}

// Initialises a new object: sets the default values of its rows, then calls the kind's OnInit().
void VCMapObjeto::OnInitObjeto()
{
    VCMapinfo const &info = Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        const int nDefecto = info.aPropiedades[i].nDefecto;
        // Zero needs no work, as calloc() has already cleared the block.
        if (nDefecto == 0)
            continue;
        // The operations aren't tested for null: a default other than 0 may be given only to a
        // type that stores a value.
        void *pValor = OperacionesDato(info.aPropiedades[i].eDato)->Valor(HuecoPropiedad(i));
        switch (info.aPropiedades[i].eDato) {
        // Any default other than 0 means true.
        case EMITipoDeDato::Logico: *static_cast<bool *>(pValor) = true; break;
        case EMITipoDeDato::Real: *static_cast<double *>(pValor) = nDefecto; break;
        // Signed and unsigned types share a case because the bits are the same: 200 is written as
        // qint8 -56 and is 200 again when read as unsigned.
        case EMITipoDeDato::Entero8:
        case EMITipoDeDato::Natural8: *static_cast<qint8 *>(pValor) = qint8(nDefecto); break;
        case EMITipoDeDato::Entero16:
        case EMITipoDeDato::Natural16: *static_cast<qint16 *>(pValor) = qint16(nDefecto); break;
        case EMITipoDeDato::Entero32:
        case EMITipoDeDato::Natural32: *static_cast<qint32 *>(pValor) = nDefecto; break;
        case EMITipoDeDato::Color: {
            VCColor &color = *static_cast<VCColor *>(pValor);
            color = VCColor();
            color.m_nTipo = VCColor::RolAplicacion;
            // The default of a colour contains a role, counted from RolPaleta(0): a default 5
            // above it gives role 5.
            color.m_nRol = quint8(nDefecto - RolPaleta(0));
            break;
        }
        default: Q_ASSERT_X(false, "OnInitObjeto", "a default that its type of datum can't hold");
        }
    }
    // Comes last, so that the kind finds the defaults in place and can replace them.
    if (info.OnInit)
        info.OnInit(this);
}

// --- The block of values ----------------------------------------------------------------------------------------------------

void VCMapObjeto::ConstruyeDataPropiedades()
{
    VCMapinfo const &info = Mapinfo();
    // A kind without rows gets no block.
    if (info.nPropiedades == 0)
        return;
    // anPosiciones has one entry more than there are rows, and the last one is the size of the
    // block. With three rows, entries 0 to 2 are their offsets and entry 3 is the number of bytes.
    m_pValores = static_cast<char *>(std::calloc(1, info.anPosiciones[info.nPropiedades]));
    Q_CHECK_PTR(m_pValores);
    for (int i = 0; i < info.nPropiedades; i++) {
        // Types that store nothing have no operations and are passed over; the same test stands in
        // each loop over the rows.
        if (VCOperacionesDato const *pDato = OperacionesDato(info.aPropiedades[i].eDato))
            pDato->Construye(HuecoPropiedad(i));
    }
}

void VCMapObjeto::DestruyeDataPropiedades()
{
    VCMapinfo const &info = Mapinfo();
    // The test of m_pValores allows for an object without a block. The values are destroyed before
    // the memory is freed, since they live inside it.
    for (int i = 0; m_pValores && i < info.nPropiedades; i++) {
        if (VCOperacionesDato const *pDato = OperacionesDato(info.aPropiedades[i].eDato))
            pDato->Destruye(HuecoPropiedad(i));
    }
    std::free(m_pValores);
    // Makes a second call harmless: the loop doesn't run, and free() ignores null.
    m_pValores = nullptr;
}

// Both objects must be of the same kind, as the rows of this one are used for both. Neither the
// rules of the kind nor the mark for modified objects come into play.
void VCMapObjeto::CopyDataPropiedades(VCMapObjeto const &otro)
{
    VCMapinfo const &info = Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        if (VCOperacionesDato const *pDato = OperacionesDato(info.aPropiedades[i].eDato)) {
            // Reading through GetDataPropiedad() brings the calculated rows of the other object up
            // to date, so they are copied with current values.
            pDato->Asigna(pDato->Valor(HuecoPropiedad(i)), otro.GetDataPropiedad(i));
            pDato->Compacta(HuecoPropiedad(i));
        }
    }
    OlvidaDerivados();
}

// Writes the values in row order, with no count, names or types between them. A change to the rows
// of a kind therefore changes the format, and older data must then go through the migration
// methods.
void VCMapObjeto::SaveBinaryDataPropiedades(QDataStream &flujo) const
{
    VCMapinfo const &info = Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        VCOperacionesDato const *pDato = OperacionesDato(info.aPropiedades[i].eDato);
        if (pDato && info.aPropiedades[i].eEditor != EMITipoEditor::Calculada)
            pDato->Guarda(flujo, pDato->ValorConst(HuecoPropiedad(i)));
    }
}

bool VCMapObjeto::LoadBinaryDataPropiedades(QDataStream &flujo)
{
    VCMapinfo const &info = Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        VCOperacionesDato const *pDato = OperacionesDato(info.aPropiedades[i].eDato);
        // Must be the same test as in SaveBinaryDataPropiedades(). If one skipped a row that the
        // other didn't, all later values would be read from the wrong place.
        if (pDato && info.aPropiedades[i].eEditor != EMITipoEditor::Calculada) {
            pDato->Carga(flujo, pDato->Valor(HuecoPropiedad(i)));
            pDato->Compacta(HuecoPropiedad(i));
        }
    }
    // An error in the stream doesn't stop the loop and shows only here, so after a false result
    // the rows can't be relied on.
    return flujo.status() == QDataStream::Ok;
}
