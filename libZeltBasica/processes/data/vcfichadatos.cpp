/*
 * Handles one record of a data table: reads it, computes its formula fields, follows paths to its
 * masters, searches indices and writes it back. The field getters ask LeeEspecial() whether a
 * value lies in m_pRegistro, comes from m_pCalculador or is empty. The path getters first let
 * SigueRuta() find the right record and then call a numbered getter on it. Searches by code build
 * their key from the record's own code field, so a search can change the record before it reads
 * anything. Leer(), LockLeer() and the writes within a transaction leave their outcome in
 * m_resultado.
 */
#include "vcfichadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "formula/vccalculador.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "processes/vcintento.h"
#include "processes/vctransaccionexception.h"
#include "vcaccesodatos.h"
#include "vccalculadordatos.h"
#include "vcentornodatos.h"
#include <QScopedValueRollback>
#include <QVariant>

// With pDatos the environment is taken from it and pEntorno is ignored, so pEntorno only matters
// for a record without data access.
VCFichaDatos::VCFichaDatos(VCEntornoDatos *pEntorno, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla)
    : m_pEntorno(pDatos ? pDatos->GetEntorno() : pEntorno)
    , m_pDatos(pDatos)
    , m_idTabla(idTabla)
{
    if (VCMapObjeto const *pTabla = pDatos ? pDatos->GetMapTabla(idTabla) : nullptr)
        CrearRegistro(pTabla);
    // Must come after CrearRegistro(), because a calculator is made only if there is a record.
    CrearCalculador();
}

void VCFichaDatos::CrearCalculador()
{
    // The member is already null while the old calculator is destroyed, and it stays null if there
    // is no record. Code that uses m_pCalculador therefore has to check m_pRegistro first, as
    // LeeEspecial() does.
    delete std::exchange(m_pCalculador, nullptr);
    if (m_pRegistro)
        m_pCalculador = m_pEntorno->CreaCalculador(this);
}

VCFichaDatos *VCFichaDatos::CreaVacia() const
{
    // The environment creates the object, so the result is of the kind that it makes for this
    // table. m_bPropagarCambios isn't among the arguments and has to be copied separately.
    VCFichaDatos *pVacia = m_pEntorno->CreaFicha(m_pDatos, m_idTabla);
    pVacia->m_bPropagarCambios = m_bPropagarCambios;
    return pVacia;
}

VCFichaDatos *VCFichaDatos::CreaCopia() const
{
    VCFichaDatos *pCopia = CreaVacia();
    pCopia->CopyFrom(this);
    return pCopia;
}

VCMapObjeto const *VCFichaDatos::GetMapTabla() const
{
    return m_pRegistro ? m_pRegistro->GetMapTabla() : nullptr;
}

// The identifier alone isn't enough: the instance number must match too, so a table with the same
// identifier in another instance counts as a different one. Without m_pDatos the answer is false.
bool VCFichaDatos::EsDeTabla(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) const
{
    return m_idTabla == idTabla && m_pDatos && m_pDatos->GetNumeroInstancia() == nInstancia;
}

// nAntes is the record number that the caller saved before its change. Call this once the new
// content is in place, because a receiver of the signal may read the record at once. Going from 12
// to 15 emits the signal, reading 12 again doesn't.
void VCFichaDatos::AvisaSiCambia(unsigned int nAntes)
{
    if (GetDir() != nAntes)
        emit dirChanged();
}

void VCFichaDatos::Init()
{
    const unsigned int nAntes = GetDir();
    VCFicha::Init();
    AvisaSiCambia(nAntes);
}

// The constant result lets a failed search empty the record and report the failure in one return
// statement. It uses the virtual Init(), so dirChanged() is emitted if the record had a number.
bool VCFichaDatos::Vacia()
{
    Init();
    return false;
}

// --- Fields ------------------------------------------------------------------------------------------------------------

VCFichaDatos::ELectura VCFichaDatos::LeeEspecial(int nCampo, VCDato &dato)
{
    if (!m_pRegistro)
        return eVacio;
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    // A number without a field also goes to the record, which decides what to do with it. Only
    // formula fields continue below.
    if (!pCampo || !EsCampoFormula(GetTipoCampo(pCampo)))
        return eDelRegistro;
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    // For plural and dynamic formulas the calculator isn't called, and the field counts as empty,
    // just like a formula field that has no formula.
    if (eTipo == EMITipoCampo::FormulaPlural || eTipo == EMITipoCampo::FormulaDinamica || !TieneFormulaCampo(pCampo))
        return eVacio;
    const bool bExigido = VCIntento::Valor::SeExige();
    // While a valid value is demanded, the calculator keeps quiet and its error goes to
    // VCIntento::Corta() below. A calculator that was already quiet stays so, and the old setting
    // returns at the end of the scope, even after an exception.
    const QScopedValueRollback<bool> calla(m_pCalculador->m_bCallaErrores, m_pCalculador->m_bCallaErrores || bExigido);
    dato = m_pCalculador->Calcular(GetFormulaCampo(pCampo));
    if (bExigido && !m_pCalculador->m_szUltimoError.isEmpty())
        VCIntento::Corta(m_pCalculador->m_szUltimoError);
    return eCalculado;
}

// True for object fields other than drawings and binaries. An unknown field gives false, which
// matters because TextoObjeto() uses the field without a check and is called here only after this
// test.
bool VCFichaDatos::EsObjetoTexto(int nCampo) const
{
    VCMapObjeto const *pCampo = ::GetCampo(GetMapTabla(), nCampo);
    if (!pCampo || GetTipoCampo(pCampo) != EMITipoCampo::Objeto)
        return false;
    const EMITipoCampoObjeto eTipo = GetTipoCampoObjeto(pCampo);
    return eTipo != EMITipoCampoObjeto::Dibujo && eTipo != EMITipoCampoObjeto::Binario;
}

QString VCFichaDatos::TextoObjeto(int nCampo)
{
    const VCIdentificadorPrimario &idCampo = ::GetCampo(GetMapTabla(), nCampo)->GetIdentificador();
    QString szTexto;
    // The object is fetched on demand, so getting the text of a field can cause a request to the
    // data access. If loading fails, the text is empty.
    if (LoadCampoObjeto(idCampo)) {
        if (VCCampoObjeto const *pObjeto = m_pRegistro->GetCampoObjeto(idCampo))
            pObjeto->GetTexto(szTexto);
    }
    return szTexto;
}

static QString TextoCalculado(VCMapObjeto const *pCampo, VCDato const &dato)
{
    // Only numeric formulas use the number of decimals set for the field. The other types use the
    // text of the result as it is.
    return GetTipoCampo(pCampo) == EMITipoCampo::FormulaNumerica
        ? dato.GetValor().toString(GetDecimalesCampo(pCampo), false) : dato.GetTexto();
}

void VCFichaDatos::GetCampo(int nCampo, QString &szTexto)
{
    // Clearing first covers the case eVacio, which has no branch of its own below.
    szTexto.clear();
    VCDato dato;
    const ELectura eLectura = LeeEspecial(nCampo, dato);
    if (eLectura == eCalculado)
        szTexto = TextoCalculado(::GetCampo(GetMapTabla(), nCampo), dato);
    else if (eLectura == eDelRegistro && EsObjetoTexto(nCampo))
        szTexto = TextoObjeto(nCampo);
    else if (eLectura == eDelRegistro)
        m_pRegistro->GetCampo(nCampo, szTexto);
}

// The format applies only to values that the record itself formats. For formula fields and text
// objects szFormato is ignored and the plain text is returned. Without a record the plain overload
// gives an empty text.
void VCFichaDatos::GetCampo(int nCampo, QString &szTexto, QString const &szFormato)
{
    VCMapObjeto const *pCampo = m_pRegistro ? ::GetCampo(GetMapTabla(), nCampo) : nullptr;
    if (!m_pRegistro || (pCampo && (EsCampoFormula(GetTipoCampo(pCampo)) || EsObjetoTexto(nCampo))))
        GetCampo(nCampo, szTexto);
    else
        m_pRegistro->GetCampo(nCampo, szTexto, szFormato);
}

void VCFichaDatos::GetCampo(int nCampo, VCDecimal &nValor)
{
    VCDato dato;
    // Set before the switch, so that an empty field gives a default value and not the caller's old
    // one.
    nValor = VCDecimal();
    switch (LeeEspecial(nCampo, dato)) {
    case eDelRegistro: m_pRegistro->GetCampo(nCampo, nValor); break;
    case eCalculado: nValor = dato.GetValor(); break;
    case eVacio: break;
    }
}

void VCFichaDatos::GetCampo(int nCampo, QDate &fecha)
{
    VCDato dato;
    switch (LeeEspecial(nCampo, dato)) {
    case eDelRegistro: m_pRegistro->GetCampo(nCampo, fecha); break;
    case eCalculado: fecha = dato.GetFecha(); break;
    case eVacio: break;
    }
}

void VCFichaDatos::GetCampo(int nCampo, QTime &hora)
{
    VCDato dato;
    switch (LeeEspecial(nCampo, dato)) {
    case eDelRegistro: m_pRegistro->GetCampo(nCampo, hora); break;
    case eCalculado: hora = dato.GetHora(); break;
    case eVacio: break;
    }
}

void VCFichaDatos::GetCampo(int nCampo, QDateTime &tiempo)
{
    VCDato dato;
    switch (LeeEspecial(nCampo, dato)) {
    case eDelRegistro: m_pRegistro->GetCampo(nCampo, tiempo); break;
    case eCalculado: tiempo = dato.GetTiempo(); break;
    case eVacio: break;
    }
}

void VCFichaDatos::GetCampo(int nCampo, bool &bValor)
{
    VCDato dato;
    switch (LeeEspecial(nCampo, dato)) {
    case eDelRegistro: m_pRegistro->GetCampo(nCampo, bValor); break;
    // Any computed number other than zero counts as true, so both 1 and -1 give true.
    case eCalculado: bValor = !dato.GetValor().IsZero(); break;
    case eVacio: break;
    }
}

void VCFichaDatos::GetCampo(int nCampo, VCDato &dato)
{
    dato.Reset();
    // This return serves two cases: for a computed field LeeEspecial() has already written the
    // value to dato, and for an empty one dato stays as Reset() left it.
    if (LeeEspecial(nCampo, dato) != eDelRegistro)
        return;
    if (EsObjetoTexto(nCampo))
        dato.SetTexto(TextoObjeto(nCampo));
    else
        m_pRegistro->GetCampo(nCampo, dato);
}

void VCFichaDatos::GetCampo(int nCampo, QVariant &valor)
{
    valor.clear();
    VCDato dato;
    const ELectura eLectura = LeeEspecial(nCampo, dato);
    if (eLectura == eCalculado)
        dato.GetVariant(valor);
    else if (eLectura == eDelRegistro && EsObjetoTexto(nCampo))
        valor = TextoObjeto(nCampo);
    else if (eLectura == eDelRegistro)
        m_pRegistro->GetCampo(nCampo, valor);
}

// --- Paths -------------------------------------------------------------------------------------------------------------

int VCFichaDatos::VCTramoRuta::GetNumeroCampo() const
{
    // Needs a record in pFicha, so LeeRuta() checks for one before it calls this.
    return pFicha->m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
}

// Walks from master to master and stops at the record that holds the last field. If the path
// splits into A, B and C, it gets master A of this record, then master B of that one, and leaves C
// in idCampo without reading it. If B has no master, the result is the record of A with idCampo B
// and bEntera false.
VCFichaDatos::VCTramoRuta VCFichaDatos::SigueRuta(QString const &szRuta)
{
    if (!szRuta.contains(QLatin1Char('.')))
        return {this, VCIdentificadorPrimario(szRuta), true};
    QStringList partes;
    PartirIDCampo(szRuta, partes);
    // If the split gives no parts, the loop doesn't run and idCampo stays empty, which callers
    // treat as an empty path.
    VCTramoRuta tramo {this, VCIdentificadorPrimario(), true};
    for (int i = 0; i < partes.size(); i++) {
        tramo.idCampo = VCIdentificadorPrimario(partes.at(i));
        if (i + 1 == partes.size())
            break;
        // This can read the master from the data, so following a path may change the content of
        // the masters on the way.
        VCFicha *pMaestro = tramo.pFicha->TicarMaestro(tramo.idCampo);
        if (!pMaestro) {
            tramo.bEntera = false;
            break;
        }
        tramo.pFicha = pMaestro;
    }
    return tramo;
}

// Reads the name of the static table's item to which the field points. False: the field
// doesn't point to an existing static table.
static bool LeeNombreEstatica(VCFichaDatos::VCTramoRuta const &tramo, VCDato &dato)
{
    VCMapObjeto const *pCampo = GetCampoByIDPrimario(tramo.pFicha->m_pRegistro->GetMapTabla(), tramo.idCampo);
    // CrearFichaMaestro() makes no master for a static table, so a path through such a field ends
    // there with bEntera false. The item's name is then the result, whatever part follows in the
    // path.
    if (!pCampo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Estatica)
        return false;
    VCMapObjeto const *pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
    if (!pEstatica)
        return false;
    QString szItem;
    // The field holds the identifier of the item, which is looked up in the static table to get
    // the name.
    tramo.pFicha->m_pRegistro->GetCampo(tramo.GetNumeroCampo(), szItem);
    dato.SetTexto(GetNombreItemTablaEstatica(pEstatica, VCIdentificadorPrimario(szItem)));
    return true;
}

// Calls lee only if the whole path could be followed and its last field exists. An empty path
// returns true and leaves dato alone. A pointer without a master gives an empty text and false,
// unless it points to a static table.
bool VCFichaDatos::LeeRuta(QString const &szRuta, VCDato &dato, std::function<void(VCFicha &, int)> const &lee)
{
    const VCTramoRuta tramo = SigueRuta(szRuta);
    if (tramo.idCampo.IsEmpty())
        return true;
    // Has to come before the next steps, since both LeeNombreEstatica() and GetNumeroCampo() use
    // the record without a check.
    if (!tramo.pFicha->m_pRegistro)
        return false;
    if (!tramo.bEntera) {
        if (LeeNombreEstatica(tramo, dato))
            return true;
        dato.ResetTo(VCDato::eTexto);
        return false;
    }
    const int nCampo = tramo.GetNumeroCampo();
    if (nCampo >= 0)
        lee(*tramo.pFicha, nCampo);
    return nCampo >= 0;
}

bool VCFichaDatos::GetCampo(QString const &szRuta, VCDato &dato)
{
    // The getter of the record that was reached is called, so formula fields and text objects of a
    // master are handled by that master with its own calculator.
    return LeeRuta(szRuta, dato, [&dato](VCFicha &ficha, int nCampo) { ficha.GetCampo(nCampo, dato); });
}

bool VCFichaDatos::GetCampo(QString const &szRuta, VCDato &dato, QString const &szFormato)
{
    return LeeRuta(szRuta, dato, [&](VCFicha &ficha, int nCampo) {
        // A formatted value reaches dato as text, even if the field is a number or a date.
        QString szTexto;
        ficha.GetCampo(nCampo, szTexto, szFormato);
        dato.SetTexto(szTexto);
    });
}

bool VCFichaDatos::LoadCampoObjeto(VCIdentificadorPrimario const &idCampo)
{
    // An object that the record already holds isn't loaded again, so changes made to it in memory
    // aren't overwritten.
    return m_pRegistro && (m_pRegistro->GetCampoObjeto(idCampo) || m_pDatos->LoadCampoObjeto(m_pRegistro, idCampo));
}

VCFicha *VCFichaDatos::LoadCampoObjeto(QString const &szRuta, VCIdentificadorPrimario &idCampo)
{
    const VCTramoRuta tramo = SigueRuta(szRuta);
    // An empty path means this record itself, and idCampo keeps the caller's value.
    if (tramo.idCampo.IsEmpty())
        return this;
    if (!tramo.bEntera)
        return nullptr;
    // Set before loading, so the caller knows the field even if the object can't be loaded and the
    // result is null.
    idCampo = tramo.idCampo;
    return tramo.pFicha->LoadCampoObjeto(idCampo) ? tramo.pFicha : nullptr;
}

// --- Reading and writing -----------------------------------------------------------------------------------------------

bool VCFichaDatos::Leer(unsigned int nPosicion)
{
    if (!m_pRegistro)
        return false;
    const unsigned int nAntes = GetDir();
    // The base method is called on purpose in place of Init(), which would emit dirChanged() while
    // the record is still empty.
    VCFicha::Init();
    m_pRegistro->m_nDir = nPosicion;
    // Position 0 never reaches the data access; it gives the result "record doesn't exist"
    // directly.
    m_resultado = nPosicion ? m_pDatos->LeerRegistro(m_pRegistro) : VCResultado(eFichaNoExiste);
    const bool bLeida = m_resultado;
    if (!bLeida)
        m_pRegistro->m_nDir = 0;                          // a record number with an empty buffer could be saved by mistake
    if (nPosicion != nAntes)
        emit dirChanged();
    return bLeida;
}

bool VCFichaDatos::LockLeer(unsigned int nPosicion, unsigned int nTransaccion)
{
    // Without a record this throws, while Leer() returns false: a caller that needs the lock must
    // not go on without it.
    if (!m_pRegistro)
        throw VCTransaccionException(eTablaDesconocida);
    const unsigned int nAntes = GetDir();
    VCFicha::Init();
    m_pRegistro->m_nDir = nPosicion;
    m_resultado = nPosicion ? m_pDatos->LockLeerRegistro(nTransaccion, m_pRegistro) : VCResultado(eFichaNoExiste);
    const bool bLeida = m_resultado;
    if (!bLeida)
        m_pRegistro->m_nDir = 0;
    if (nPosicion != nAntes)
        emit dirChanged();
    // Position 0 is the one failure that returns false here. For any other position the run must
    // not continue as if it held the lock.
    if (nPosicion && !bLeida)
        throw VCTransaccionException(m_resultado.GetCodigo());
    return bLeida;
}

// Common path of the writes within a transaction; pEscribe selects the request. An exception means
// that the transaction, or this run's part of it, has to be given up. Other failures return false,
// and the caller finds the reason in m_resultado.
bool VCFichaDatos::Escribe(VCResultado (VCAccesoDatos::*pEscribe)(unsigned int, VCRegistro *), unsigned int nTransaccion)
{
    if (!m_pRegistro)
        return false;
    // Comes before the request, so that nothing is sent if this call throws.
    VCIntento::Exige();
    m_resultado = (m_pDatos->*pEscribe)(nTransaccion, m_pRegistro);
    // A busy record throws only if the run can go back. If it can't, the caller gets false and has
    // to deal with the lock itself.
    if (m_resultado.HaDeshecho() || (m_resultado.GetClase() == VCResultado::Ocupado && VCIntento::PuedeVolver(nTransaccion)))
        throw VCTransaccionException(m_resultado.GetCodigo());
    if (m_resultado)
        VCIntento::HaEscrito();
    return m_resultado;
}

// Throws if the record couldn't be locked, since the transaction may no longer exist. False: there is no such record.
bool VCFichaDatos::Bloqueado(VCResultado const &resultado)
{
    m_resultado = resultado;
    // This relies on the order of the result classes: those up to Rechazado are returned as true
    // or false, those above it throw. m_resultado is set first, so it's valid in both cases.
    if (resultado.GetClase() > VCResultado::Rechazado)
        throw VCTransaccionException(resultado.GetCodigo());
    return resultado;
}

// Writes outside of any transaction: the change is permanent, even if the run is undone.
bool VCFichaDatos::ModificarNoAsegurada()
{
    const bool bHecha = m_pRegistro && m_pDatos->ModificarRegistroNoAsegurado(m_pRegistro);
    // Reported only after a successful write, since an undone run doesn't take this change back.
    if (bHecha)
        VCIntento::Confirma(GetMapTabla()->GetNombre(), 0, true);
    return bHecha;
}

bool VCFichaDatos::Agregar(unsigned int nTransaccion) { return Escribe(&VCAccesoDatos::AgregarRegistro, nTransaccion); }
bool VCFichaDatos::Modificar(unsigned int nTransaccion) { return Escribe(&VCAccesoDatos::ModificarRegistro, nTransaccion); }
bool VCFichaDatos::Eliminar(unsigned int nTransaccion) { return Escribe(&VCAccesoDatos::BorrarRegistro, nTransaccion); }

bool VCFichaDatos::EliminarSinDesactualizar(unsigned int nTransaccion)
{
    return Escribe(&VCAccesoDatos::BorrarRegistroSinDesactualizar, nTransaccion);
}

// --- Searches ----------------------------------------------------------------------------------------------------------

// Returns true if another record has the same key.
bool VCFichaDatos::ExisteEnIndice(int nIndice)
{
    VCMapObjeto const *pIndice = m_pRegistro ? GetIndice(GetMapTabla(), nIndice) : nullptr;
    // If no key can be calculated for the index, there is nothing to compare, and the record
    // counts as having no duplicate.
    if (!pIndice || !m_pRegistro->CalcularClaves(nIndice))
        return false;
    const QByteArray clave = m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0);
    VCIdentificadorPrimario const &idIndice = pIndice->GetIdentificador();
    if (GetTipoIndice(pIndice) == EMITipoIndice::ClaveUnica) {
        const unsigned int nHallada = m_pDatos->BusKey(m_idTabla, idIndice, clave.constData());
        // Finding the record itself is no duplicate. A new record has number 0, so any hit counts.
        return nHallada && nHallada != GetDir();
    }
    QByteArray hallada;
    unsigned int nHallada = m_pDatos->BusKeyCual(3, m_idTabla, idIndice, clave.constData(), &hallada);
    // The search has hit this record, so the next entry is examined. The temporary copy keeps the
    // old key alive while hallada receives the new one.
    if (nHallada && nHallada == GetDir())
        nHallada = m_pDatos->BusKeyCual(1, m_idTabla, idIndice, QByteArray(hallada).constData(), &hallada);
    // Keys of indices that aren't unique end in 4 bytes with the record number. With a key length
    // of 24, two records have the same key if the first 20 bytes match.
    const int nBytes = qMax(0, GetKeylen(nIndice) - 4);   // without the record number
    return nHallada && hallada.size() >= nBytes && memcmp(hallada.constData(), clave.constData(), size_t(nBytes)) == 0;
}

bool VCFichaDatos::ExisteEnIndicesClaveUnica(QList<VCMapObjeto *> &indices)
{
    return m_pRegistro && m_pDatos->ExisteEnIndicesClaveUnica(m_pRegistro, indices);
}

// pClave carries no length, so it must be as long as the keys of the index; TicaPorClave() pads
// its key for this reason. nModo goes to the data access unchanged.
bool VCFichaDatos::BuscaLeeKey(VCIdentificadorPrimario const &idIndice, char const *pClave, int nModo)
{
    const unsigned int nAntes = GetDir();
    const bool bHallada = m_pRegistro && m_pDatos->BusLeeCual(nModo, m_idTabla, idIndice, pClave, m_pRegistro);
    if (bHallada)
        AvisaSiCambia(nAntes);
    return bHallada;
}

// Returns the code key to search with, and changes nModo to the selector for the server.
// nModo -1: there is nothing to search for.
char const *VCFichaDatos::GetClaveParaBuscar(char const *pszCodigo, int &nModo)
{
    VCMapObjeto const *pTabla = GetMapTabla();
    if (!pTabla) {
        nModo = -1;
        return nullptr;
    }
    // This changes the code field of the record itself, because GetClaveCodigo() builds the key
    // from there. The new code stays in the field even if nothing is found.
    if (pszCodigo)
        SetCampo(GetNumeroCampoCodigo(pTabla), QString::fromLatin1(pszCodigo));
    char const *pClave = GetIndiceCodigo(pTabla) ? GetClaveCodigo() : nullptr;
    // The order of these tests matters. Modes 5 and 6 need no code, so they are handled before the
    // test for a missing key. Without a key only mode 1 remains possible, and it then starts at
    // the beginning of the index. Mode 3 without a key, for example, becomes -1.
    if (!GetIndiceCodigo(pTabla) || nModo < 0 || nModo > 6)
        nModo = -1;
    else if (nModo >= 5)
        pClave = nullptr;
    else if (!pClave && nModo != 1)
        nModo = -1;
    if (nModo == 5)
        nModo = 1;                                        // the first key after an empty one
    return pClave;
}

// Only finds the record number and doesn't read the record, though a given pszCodigo still ends up
// in the code field.
unsigned int VCFichaDatos::BuscaCodigo(char const *pszCodigo, int nModo)
{
    char const *pClave = GetClaveParaBuscar(pszCodigo, nModo);
    if (nModo < 0)
        return 0;
    const VCIdentificadorPrimario &idIndice = GetIndiceCodigo(GetMapTabla())->GetIdentificador();
    return nModo ? m_pDatos->BusKeyCual(nModo, m_idTabla, idIndice, pClave, nullptr) : m_pDatos->BusKey(m_idTabla, idIndice, pClave);
}

bool VCFichaDatos::BuscaLeeCodigo(char const *pszCodigo, int nModo)
{
    const unsigned int nAntes = GetDir();
    char const *pClave = GetClaveParaBuscar(pszCodigo, nModo);
    if (nModo < 0)
        return false;
    const QByteArray clave = pClave ? QByteArray(pClave, GetKeylenCodigo()) : QByteArray();   // reading clears the record's own key
    pClave = pClave ? clave.constData() : nullptr;
    const VCIdentificadorPrimario &idIndice = GetIndiceCodigo(GetMapTabla())->GetIdentificador();
    const bool bHallada = nModo ? m_pDatos->BusLeeCual(nModo, m_idTabla, idIndice, pClave, m_pRegistro)
                                : m_pDatos->BusLee(m_idTabla, idIndice, pClave, m_pRegistro);
    // Only a failed exact search empties the record here. After a failed step to a neighbour, for
    // example at the end of the index, this method doesn't empty it.
    if (!bHallada && nModo == 0)
        VCFicha::Init();
    AvisaSiCambia(nAntes);
    return bHallada;
}

bool VCFichaDatos::BuscaLockLeeCodigo(unsigned int nTransaccion)
{
    const unsigned int nAntes = GetDir();
    VCMapObjeto const *pIndice = m_pRegistro ? GetIndiceCodigo(GetMapTabla()) : nullptr;
    char const *pClave = pIndice ? GetClaveCodigo() : nullptr;
    const QByteArray clave = pClave ? QByteArray(pClave, GetKeylenCodigo()) : QByteArray();
    // Without a key no request is made. Bloqueado() throws if the lock fails, so false means that
    // there is no record with this code.
    const bool bHallada = pClave && Bloqueado(m_pDatos->BusLockLee(nTransaccion, m_idTabla, pIndice->GetIdentificador(),
                                                                   clave.constData(), m_pRegistro));
    if (!bHallada)
        VCFicha::Init();
    AvisaSiCambia(nAntes);
    return bHallada;
}

bool VCFichaDatos::BuscaLeeKeyCodigo(QByteArray const &clave)
{
    const unsigned int nAntes = GetDir();
    VCMapObjeto const *pIndice = m_pRegistro ? GetIndiceCodigo(GetMapTabla()) : nullptr;
    // Only the pointer is passed on, so a key shorter than the index needs is refused; otherwise
    // the search would read past its end. A longer key is accepted.
    if (!pIndice || clave.size() < GetKeylenCodigo()
        || !m_pDatos->BusLee(m_idTabla, pIndice->GetIdentificador(), clave.constData(), m_pRegistro))
        return Vacia();
    AvisaSiCambia(nAntes);
    return true;
}

bool VCFichaDatos::BuscaMultiLeeKeyCodigo(VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas)
{
    VCMapObjeto const *pIndice = m_pRegistro ? GetIndiceCodigo(GetMapTabla()) : nullptr;
    // A missing record or index and a failed request end in the same way: the record is emptied
    // and the result is false.
    return (pIndice && m_pDatos->BusKeyMultiLeerRegistros(m_pRegistro, pIndice->GetIdentificador(), claves, tabladir, noHalladas)) || Vacia();
}
