/*
 * Gives scripts one record to work with: its table, its fields, searches by index, and adding,
 * modifying or deleting it. The contents live in the VCFicha of a processor, which is either
 * created here by Enlaza() and deleted by Suelta(), or borrowed from the caller. Until there is a
 * processor GetFicha() is null, and the methods then do nothing or report ErrorRegNotInit.
 * Searches run through Busca(), which starts from the keys of the current contents and remembers
 * the key it found. Writes run through Escribe(), which needs the transaction of the main
 * processor. Both leave their result in m_nError through Acaba().
 */
#include "vregister.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "script/evaluacionscript.h"
#include "formula/vccalculador.h"
#include "model/values/vccampoobjeto.h"
#include "records/vcficha.h"
#include "model/values/vcimagen.h"
#include "records/vckeydirarray.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"
#include "script/procesosscript.h"
#include "vckorlanregisterlistobjectforscript.h"
#include "script/vckorlanrootobjectforscript.h"

// Starts without processor or calculator; both come with the first successful Enlaza(). A non-null
// m_pRaiz is what lets Enlaza() replace the processor later.
VRegister::VRegister(VCKorlanRootObjectForScript *pRaiz, QObject *pParent)
    : VCKorlanObjectForScript(nullptr, pParent)
    , m_bProcesadorPropio(true)
    , m_pRaiz(pRaiz)
{
}

// Borrows the processor and its calculator, so the caller must keep the processor alive while this
// object is in use. m_pRaiz stays null, which keeps Enlaza() from changing the table.
VRegister::VRegister(VCProcesadorFicha *pProcesador, QObject *pParent)
    : VCKorlanObjectForScript(pProcesador ? pProcesador->m_pCalculador.get() : nullptr, pParent)
    , m_bProcesadorPropio(false)
    , m_pProcesador(pProcesador)
{
}

VRegister::~VRegister()
{
    // Needed because m_pProcesador is a plain pointer, and because the list and the masters must
    // go before it.
    Suelta();
}

VCFicha *VRegister::GetFicha() const
{
    return m_pProcesador ? m_pProcesador->GetFicha() : nullptr;
}

// --- Table -------------------------------------------------------------------------------------------------------------

void VRegister::Suelta()
{
    // The related list and the masters have processors that were created from m_pProcesador, so
    // they are deleted first.
    LimpiarNavegante();
    m_maestros.clear();
    if (m_bProcesadorPropio) {
        // The calculator belongs to the processor, so the pointer is cleared before its owner is
        // deleted. A borrowed processor keeps both pointers.
        m_pCalculador = nullptr;
        delete std::exchange(m_pProcesador, nullptr);
    }
}

bool VRegister::Enlaza(VCIdentificadorRef const &tabla, bool bInitContenidos)
{
    if (m_pRaiz)                                          // others, such as results of processes, keep their table
        Suelta();
    // The old processor is already gone here, so an unknown table leaves the object without a
    // table.
    if (m_pRaiz && GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)) {
        // The result can be another kind of processor. Then the cast gives null, and the new
        // processor is deleted below because nobody else would own it.
        VCProcesador *pNuevo = m_pRaiz->GetProcesador()->CrearProcesadorFicha(tabla);
        m_pProcesador = qobject_cast<VCProcesadorFicha *>(pNuevo);
        if (m_pProcesador) {
            m_pProcesador->SetProcesadorPadre(m_pRaiz->GetProcesador());
            m_pCalculador = m_pProcesador->m_pCalculador.get();
            if (bInitContenidos)
                GetFicha()->InitContenidos();
        } else {
            delete pNuevo;
        }
    }
    // True if there is a table now. For an object without m_pRaiz this is the table it already
    // had, whatever was asked for.
    return GetMapTabla();
}

bool VRegister::CopiaDe(VCFicha const *pFicha)
{
    VCMapObjeto const *pTabla = pFicha->m_pRegistro->GetMapTabla();
    // InitTable() has to come first, because GetFicha() is null until it has made a processor. An
    // object that already has another table is refused and keeps its contents.
    if ((!m_pProcesador && !InitTable(pTabla->GetFullID())) || GetFicha()->m_pRegistro->GetMapTabla() != pTabla)
        return false;
    if (pFicha != GetFicha())                             // two objects may share a record
        GetFicha()->CopyFrom(pFicha);
    return true;
}

bool VRegister::InitTable(VCIdentificadorRef const &tabla) { return Enlaza(tabla, false); }

bool VRegister::setTable(QString szIdRefTable, bool bInitContenidos)
{
    VCIdentificadorRef tabla;
    GetEstibador()->ConvertStringToIdRef(szIdRefTable, tabla);
    return Enlaza(tabla, bInitContenidos);
}

bool VRegister::copyFrom(VRegister *pRegister)
{
    return pRegister && pRegister->GetFicha() && CopiaDe(pRegister->GetFicha());
}

// --- Fields ------------------------------------------------------------------------------------------------------------

int VRegister::Campo(QString const &szID) const
{
    // Gives -1 without a table too. EsCampo() rejects -1, so the methods that take a name can pass
    // the result on unchecked.
    VCMapObjeto const *pTabla = GetMapTabla();
    return pTabla ? pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szID)) : -1;
}

bool VRegister::EsCampo(int nCampo) const
{
    // Scripts can pass any number, so the range is checked before it is used as an index.
    // GetFicha() goes first because there may be no table to count the fields of.
    return GetFicha() && nCampo >= 0 && nCampo < NumeroCampos(GetMapTabla());
}

void VRegister::setField(QString szCampo, QVariant valor) { setField(Campo(szCampo), valor); }

void VRegister::setField(int nCampo, QVariant valor)
{
    if (!EsCampo(nCampo))
        return;
    if (valor.type() == QVariant::DateTime && GetTipoCampo(GetMapTabla(), nCampo) == EMITipoCampo::Hora)
        valor = valor.toTime();                           // otherwise 1:00 on 1/1/1970 in Madrid would be taken for an empty value
    // Scripts write a day as a date with a time. It is converted to a date, because midnight of
    // 1/1/1970 in UTC would be taken for an empty value.
    const bool bDia = valor.type() == QVariant::DateTime && valor.toTime() == QTime(0, 0)
        && GetTipoCampo(GetMapTabla(), nCampo) == EMITipoCampo::Fecha;
    // Only a date-time at exactly 0:00 for a Fecha field becomes a plain date: 5 March 2024 0:00
    // does, 5 March 2024 10:30 goes through DatoDeVariante(). A Hora value was already turned into
    // a time above, so it doesn't match here.
    const VCDato dato = bDia ? VCDato(valor.toDate()) : DatoDeVariante(valor);
    GetFicha()->m_pRegistro->AvisaSiDesborda(nCampo, dato);
    if (valor.type() == QVariant::String)
        GetFicha()->SetCampo(nCampo, valor.toString());
    else
        GetFicha()->SetCampo(nCampo, dato);
}

QObject *VRegister::fieldToImage(QString szCampo)
{
    VCIdentificadorPrimario idCampo;
    // Returns the record that holds the field and fills idCampo. The object is therefore looked up
    // in that record and not in GetFicha().
    VCFicha const *pFicha = GetFicha() ? GetFicha()->LoadCampoObjeto(szCampo, idCampo) : nullptr;
    VCCampoObjeto const *pObjeto = pFicha ? pFicha->m_pRegistro->GetCampoObjeto(idCampo) : nullptr;
    if (!pObjeto)
        return nullptr;
    // Each call makes another image, which lives at most as long as this VRegister, its parent.
    VCImagen *pImagen = new VCImagen(pObjeto->GetImage());
    pImagen->setParent(this);
    return pImagen;
}

QByteArray VRegister::fieldToByteArray(QString szCampo)
{
    // Looks only in this record, unlike fieldToImage(). The empty result doesn't tell a missing
    // object from one without content.
    VCCampoObjeto const *pObjeto = GetFicha() && GetFicha()->LoadCampoObjeto(VCIdentificadorPrimario(szCampo))
        ? GetFicha()->m_pRegistro->GetCampoObjeto(VCIdentificadorPrimario(szCampo)) : nullptr;
    return pObjeto ? pObjeto->GetContenido().GetBytes() : QByteArray();
}

VCCampoObjeto *VRegister::BuscaCampoObjeto(int nCampo)
{
    if (!EsCampo(nCampo) || GetTipoCampo(GetMapTabla(), nCampo) != EMITipoCampo::Objeto)
        return nullptr;
    VCRegistro &registro = *GetFicha()->m_pRegistro;
    const VCIdentificadorPrimario idCampo = ::GetCampo(GetMapTabla(), nCampo)->GetIdentificador();
    // Loaded only if the register doesn't hold it yet, so an object that the script has already
    // changed is used as it is.
    if (!registro.GetCampoObjeto(idCampo))
        GetFicha()->LoadCampoObjeto(idCampo);
    VCCampoObjeto *pObjeto = registro.GetCampoObjeto(idCampo);
    // Nothing was stored for this field, so an empty object is created for the caller to fill.
    return pObjeto ? pObjeto : registro.NewCampoObjeto(idCampo);
}

void VRegister::setFieldImage(QString szCampo, VCImagen *pImage) { setFieldImage(Campo(szCampo), pImage); }

void VRegister::setFieldImage(int nCampo, VCImagen *pImage)
{
    // EsCampo() must precede GetCampo(), which needs a valid number. Object fields of other types
    // ignore images, while setFieldByteArray() accepts them all.
    if (pImage && EsCampo(nCampo) && GetTipoCampoObjeto(::GetCampo(GetMapTabla(), nCampo)) == EMITipoCampoObjeto::Dibujo) {
        if (VCCampoObjeto *pObjeto = BuscaCampoObjeto(nCampo))
            pObjeto->SetImage(pImage->GetImage());
    }
}

void VRegister::setFieldByteArray(QString szCampo, QByteArray baBuffer) { setFieldByteArray(Campo(szCampo), baBuffer); }

void VRegister::setFieldByteArray(int nCampo, QByteArray baBuffer)
{
    if (VCCampoObjeto *pObjeto = BuscaCampoObjeto(nCampo))
        pObjeto->SetContenido(VCBuffer(baBuffer));
}

bool VRegister::exist() const
{
    return GetFicha() && GetFicha()->GetDir();
}

bool VRegister::isModified() const
{
    if (!GetFicha())
        return false;
    VCRegistro const &registro = *GetFicha()->m_pRegistro;
    // Object fields are asked separately, so a new image counts as a change even when the buffer
    // still equals the old one.
    return !registro.EsIgualAlViejo(registro.GetBuffer()) || registro.IsModifiedAlgunCampoObjeto();
}

// --- Reading and writing records ---------------------------------------------------------------------------------------

bool VRegister::Acaba(int nError)
{
    // Returns whether the code means success, so that callers can store the result and return it
    // in one statement.
    m_nError = nError;
    return isOK();
}

unsigned int VRegister::Transaccion() const
{
    // The transaction belongs to the main processor, so all records under the same one share it.
    return m_pProcesador ? m_pProcesador->GetProcesadorPrincipal()->m_nTransaccion : 0;
}

bool VRegister::Escribe(bool (VCFicha::*pOperacion)(unsigned int), int nError)
{
    if (!GetFicha())
        return Acaba(ErrorRegNotInit);
    if (!Transaccion()) {
        Acaba(ErrorTransUnknown);                         // also logged, because few scripts check the result
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaErrorLog, errorMessage(), QStringLiteral("JavaScript"), VCGestorMensajes::Aviso, 0);
        return false;
    }
    const bool bHecho = EnTransaccionDeScript(m_pProcesador, [&] { return (GetFicha()->*pOperacion)(Transaccion()); });
    // Counted after a failed write too. PreparaLectura() compares this counter to know when cached
    // masters must be read again.
    EscriturasDeScript()++;
    return Acaba(bHecho ? int(ErrorNone) : nError);
}

bool VRegister::Guarda(bool (VCFicha::*pOperacion)(unsigned int), int nError)
{
    // m_antesDeGuardar is called only with an open transaction. Without one, Escribe() reports the
    // more precise ErrorTransUnknown or ErrorRegNotInit.
    return Transaccion() && m_antesDeGuardar && !m_antesDeGuardar() ? Acaba(nError) : Escribe(pOperacion, nError);
}

bool VRegister::addRegister() { return Guarda(&VCFicha::Agregar, ErrorAddReg); }
bool VRegister::modifyRegister() { return Guarda(&VCFicha::Modificar, ErrorModifyReg); }
// Deletions go directly to Escribe(), so m_antesDeGuardar has no say in them.
bool VRegister::deleteRegister() { return Escribe(&VCFicha::Eliminar, ErrorDeleteReg); }
bool VRegister::deleteRegisterWhithoutDeupdating() { return Escribe(&VCFicha::EliminarSinDesactualizar, ErrorDeleteReg); }

// Returns a key of the record, without the record number that follows it in the array.
static QByteArray GetClave(VCRegistro &registro, int nIndice, int n)
{
    return registro.GetKeydirArray(nIndice)->GetEntrada(n).left(registro.GetKeylenIndice(nIndice));
}

// Returns the key by which a search that started at the key "desde" has found the record. In an
// index of words each record has several keys.
static QByteArray GetClaveHallada(VCRegistro &registro, int nIndice, int nModo, QByteArray const &desde)
{
    const bool bHaciaAtras = nModo == VRegister::SearchPrev || nModo == VRegister::SearchThisOrPrev || nModo == VRegister::SearchLast;
    const bool bDesdeElFin = nModo == VRegister::SearchFirst || nModo == VRegister::SearchLast;
    const bool bOtra = nModo == VRegister::SearchNext || nModo == VRegister::SearchPrev;
    QByteArray hallada;
    // The register already holds the record that was found, so these are its keys and not those of
    // the starting record.
    const int nClaves = registro.CalcularClaves(nIndice);
    for (int i = 0; i < nClaves; i++) {
        const QByteArray clave = GetClave(registro, nIndice, i);
        // The sign is turned so that a positive value lies ahead in the direction of the search.
        // Take the keys "arbol", "casa" and "perro" and a start at "casa": SearchNext leaves
        // "perro" and SearchPrev leaves "arbol". SearchFirst and SearchLast have no start, so
        // every key counts.
        const int nOrden = bDesdeElFin ? 1 : (bHaciaAtras ? -1 : 1) * clave.compare(desde);
        // Of the keys ahead, the nearest to the start wins: the smallest going forwards, the
        // largest going backwards. SearchNext and SearchPrev exclude the starting key itself.
        if ((bOtra ? nOrden > 0 : nOrden >= 0) && (hallada.isNull() || (bHaciaAtras ? clave > hallada : clave < hallada)))
            hallada = clave;
    }
    return hallada;
}

bool VRegister::Busca(QString const &szIndice, int nModo)
{
    const VCIdentificadorPrimario idIndice(szIndice);
    if (!GetFicha())
        return Acaba(ErrorRegNotInit);
    const int nIndice = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    if (nIndice < 0)
        return Acaba(ErrorRead);
    VCRegistro &registro = *GetFicha()->m_pRegistro;
    QByteArray clave;
    if (nModo != SearchFirst && nModo != SearchLast) {
        // The keys come from the present contents, so fields set by the script move the start. In
        // an index of words, a record with "casa" and "perro" that was found by "perro" must
        // continue there; from "casa", SearchNext could return the same record again.
        const int nClaves = registro.CalcularClaves(nIndice);
        for (int i = 0; i < nClaves && clave.isNull(); i++) {            // continues from the key that the last search has found
            if (GetClave(registro, nIndice, i) == m_claveHallada)
                clave = m_claveHallada;
        }
        if (!nClaves)
            return Acaba(ErrorRead);
        // The last key found is no longer one of this record's, for example after its fields have
        // changed.
        if (clave.isNull())
            clave = GetClave(registro, nIndice, 0);
    }
    // If keys can be equal, each ends with its record number, which the search must ignore. So it begins at record number
    // 0, and then compares the rest of the key that was found.
    const bool bSinNumero = nModo == SearchThis && GetTipoIndice(GetIndice(GetMapTabla(), nIndice)) != EMITipoIndice::ClaveUnica;
    // A key of 12 bytes has 8 to compare and 4 of record number.
    const int nComunes = clave.size() - (bSinNumero ? int(sizeof(quint32)) : 0);
    // data() detaches the array, so m_claveHallada, which may share its bytes, keeps its number.
    if (bSinNumero)
        memset(clave.data() + nComunes, 0, sizeof(quint32));
    // SearchThisOrNext can read a record with another key over the current one, so a copy is kept
    // to go back to.
    const std::unique_ptr<VCRegistro> pAntes(bSinNumero ? new VCRegistro(registro) : nullptr);
    if (!GetFicha()->BuscaLeeKey(idIndice, clave.isNull() ? nullptr : clave.constData(), bSinNumero ? int(SearchThisOrNext) : nModo))
        return Acaba(ErrorRead);
    m_claveHallada = GetClaveHallada(registro, nIndice, bSinNumero ? int(SearchThisOrNext) : nModo, clave);
    // The search stopped at a later key, so no record has the wanted one.
    if (bSinNumero && m_claveHallada.left(nComunes) != clave.left(nComunes)) {
        registro = *pAntes;
        return Acaba(ErrorRead);
    }
    return Acaba(ErrorNone);
}

bool VRegister::readRegister(QString szIndice, QVariantList avKeyPartsResol, int nCual)
{
    VCMapObjeto const *pIndice = GetFicha() ? GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(szIndice)) : nullptr;
    if (pIndice) {
        // Clears the old contents, so that parts without a value don't keep data of the previous
        // record. They are lost even if the search then fails.
        GetFicha()->Init();
        // With 2 values for an index of 3 parts, the third stays as Init() left it. Surplus values
        // are ignored.
        for (int i = 0; i < qMin(avKeyPartsResol.size(), NumeroPartesIndice(pIndice)); i++) {
            const int nCampo = GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoParte(GetParteIndice(pIndice, i)));
            if (nCampo >= 0)
                GetFicha()->m_pRegistro->SetCampo(nCampo, avKeyPartsResol.at(i));
        }
    }
    // Also called for an unknown index or without a table, because Busca() sets the error for
    // these cases.
    return Busca(szIndice, nCual);
}

bool VRegister::readNextRegister(QString szIndice) { return Busca(szIndice, SearchNext); }
bool VRegister::readPrevRegister(QString szIndice) { return Busca(szIndice, SearchPrev); }
bool VRegister::readFirstRegister(QString szIndice) { return Busca(szIndice, SearchFirst); }
bool VRegister::readLastRegister(QString szIndice) { return Busca(szIndice, SearchLast); }

QString VRegister::errorMessage() const
{
    static constexpr char const *apszMensajes[] = {
        QT_TR_NOOP("OK"), QT_TR_NOOP("Error desconocido"), QT_TR_NOOP("Error: No hay transacción en curso"), QT_TR_NOOP("Error alta"),
        QT_TR_NOOP("Error baja"), QT_TR_NOOP("Error modificación"), QT_TR_NOOP("Error lectura"), QT_TR_NOOP("Error lectura con bloqueo"),
        QT_TR_NOOP("Error dirección de ficha nula"), QT_TR_NOOP("Error index fuera de rango")
    };
    // The messages follow the order of RegError, from 0 to 9. ErrorRegNotInit is 10 and has none,
    // so it must be caught before the array is read. Higher codes arrive as ErrorUnknown.
    return errorNumber() == ErrorRegNotInit ? QString() : tr(apszMensajes[errorNumber()]);
}
