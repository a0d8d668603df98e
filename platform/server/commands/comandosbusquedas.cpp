// Searches by index and by field. Those under "lists" return an empty list if they find nothing,
// because clients would show an error to the user.
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/tabla.h"
#include "comandosgrupos.h"
#include "peticionfichas.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vctabladir.h"
#include "runs/vcejecucion.h"
#include "vcconexion.h"
#include "vcservidor.h"

namespace {
// The index that a command names: an index of a table, or a complex index.
struct Busqueda {
    VCTablaPtr pTabla;                       // table of the records that are found
    std::shared_ptr<VCIndiceGuardado const> pIndice;
    int nIndice = -1;                        // place in the table; -1: complex index
    QString szOpcion;                        // the parameter after the index
    VCClavesGuardadas::EModo eModo = VCClavesGuardadas::Igual;
};
using PreparaBusqueda = unsigned short (*)(VCPeticion &, int nParam, Busqueda &);
}

// Takes three parameters from nParam on: table, index and option. PreparaBusqueda functions fill a
// Busqueda, so that the templates below can serve both kinds of index with the same code.
static unsigned short DeTabla(VCPeticion &peticion, int nParam, Busqueda &busqueda)
{
    busqueda.pTabla = Tabla(peticion, nParam);
    if (!busqueda.pTabla)
        return eTablaDesconocida;
    busqueda.nIndice = busqueda.pTabla->pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice,
                                                                 VCIdentificadorPrimario(peticion.Param(nParam + 1)));
    // A negative place means that the table has no such index. It must be refused here, since -1
    // in nIndice marks a complex index.
    if (busqueda.nIndice < 0)
        return eIndiceDesconocido;
    busqueda.pIndice = peticion.servidor.m_fichas.GetIndice(*busqueda.pTabla, busqueda.nIndice);
    busqueda.szOpcion = peticion.Param(nParam + 2);
    return eBien;
}

// Takes only two parameters, index and option, because a complex index brings its table along. It
// leaves nIndice at -1, which later decides how errors are reported and how records are locked.
static unsigned short Complejo(VCPeticion &peticion, int nParam, Busqueda &busqueda)
{
    VCEjecucion ejecucion(peticion);
    const VCIndicesComplejos::Hallado hallado
        = peticion.servidor.m_complejos.Get(ejecucion, peticion.pSesion->nInstancia, VCIdentificadorPrimario(peticion.Param(nParam)));
    busqueda.pTabla = hallado.pTabla;
    busqueda.pIndice = hallado.pIndice;
    busqueda.szOpcion = peticion.Param(nParam + 1);
    // pTabla and pIndice may be null if this fails, so callers must check the result before using
    // them.
    return hallado.pIndice ? eBien : eIndiceDesconocido;
}

// Prepares a search by key. The parameter after the index is the EModo. The keys must have the
// length of the index's keys, if they are used.
static unsigned short ConClaves(PreparaBusqueda prepara, VCPeticion &peticion, int nParam, Busqueda &busqueda)
{
    if (const unsigned short nError = prepara(peticion, nParam, busqueda))
        return nError;
    const int nModo = busqueda.szOpcion.toInt();
    // Checked before the cast, so that eModo only holds values from Igual to Ultima.
    if (nModo < VCClavesGuardadas::Igual || nModo > VCClavesGuardadas::Ultima)
        return eIndiceDesconocido;
    busqueda.eModo = VCClavesGuardadas::EModo(nModo);
    // Measuring the first payload is enough, because two keys always come with one length. The
    // commands that use this method declare one or two payloads, so there is a first one.
    const bool bCaben = peticion.cargas.first().size() == busqueda.pIndice->GetKeylen();
    // From Primera on the mode needs no key, so a single key may have another length. With two
    // payloads the keys are limits, which are used whatever the mode is.
    return bCaben || (busqueda.eModo >= VCClavesGuardadas::Primera && peticion.cargas.size() == 1) ? eBien : eIndiceDesconocido;
}

// --- one entry

// Clients show all errors of a complex index to the user. So there record number 0 means that nothing was found.
template <PreparaBusqueda prepara> static unsigned short BuscaPosicion(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = ConClaves(prepara, peticion, 0, busqueda))
        return nError;
    QByteArray clave("");
    const quint32 nFicha = busqueda.pIndice->Busca(busqueda.eModo, peticion.cargas.at(0), &clave);
    // For a complex index the reply goes on with 0 and the key instead.
    if (nFicha == 0 && busqueda.nIndice >= 0)
        return eFichaNoExiste;
    peticion.conexion.AddToEnvio(nFicha);
    peticion.conexion.AddToEnvio(clave);
    return eBien;
}

template <PreparaBusqueda prepara> static unsigned short BuscaFicha(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = ConClaves(prepara, peticion, 0, busqueda))
        return nError;
    const quint32 nFicha = busqueda.pIndice->Busca(busqueda.eModo, peticion.cargas.at(0), nullptr);
    QByteArray buffer;
    // The second test covers an index entry whose record can't be read. The client gets the same
    // error as for no entry.
    if (nFicha == 0 || !peticion.servidor.m_fichas.Lee(*busqueda.pTabla, nFicha, buffer))
        return eFichaNoExiste;
    EnviaFicha(peticion.conexion, nFicha, buffer);
    return eBien;
}

template <PreparaBusqueda prepara> static unsigned short BuscaYBloquea(VCPeticion &peticion)
{
    // Parameter 0 is the transaction, so the parameters of the index begin with 1 here.
    const VCEnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    Busqueda busqueda;
    if (const unsigned short nError = ConClaves(prepara, peticion, 1, busqueda))
        return nError;
    VCFichas &fichas = peticion.servidor.m_fichas;
    QByteArray const &clave = peticion.cargas.at(0);
    // Used for complex indices only. It prepares a new Busqueda, because the one above keeps the
    // index as it was before the wait. Mode and key were checked above and stay the same. If the
    // index can't be had any more, 0 stands for no record.
    const auto alDia = [&] {                 // updates the index after each wait
        Busqueda ahora;
        return prepara(peticion, 1, ahora) == eBien ? ahora.pIndice->Busca(busqueda.eModo, clave, nullptr) : 0;
    };
    quint32 nFicha = 0;
    QByteArray buffer;
    // An index of a table is searched by its place, so VCFichas gets mode and key themselves; for
    // a complex index it gets the function that searches.
    const unsigned short nError = busqueda.nIndice >= 0
        ? fichas.BuscaYBloquea(transaccion.m_pTransaccion, *busqueda.pTabla, busqueda.nIndice, busqueda.eModo, clave, nFicha, buffer)
        : fichas.BuscaYBloquea(transaccion.m_pTransaccion, *busqueda.pTabla, alDia, nFicha, buffer);
    if (nError == eBien)
        EnviaFicha(peticion.conexion, nFicha, buffer);
    return nError;
}

// --- many exact keys

template <bool bLee> static unsigned short BuscaClaves(VCPeticion &peticion)
{
    VCKeyArray claves;
    peticion.LeeCarga(0, claves);
    Busqueda busqueda;
    if (const unsigned short nError = DeTabla(peticion, 0, busqueda))
        return nError;
    // The keys arrive as one array with a common length, so one comparison covers them all.
    if (claves.GetKeylen() != busqueda.pIndice->GetKeylen())
        return eIndiceDesconocido;
    VCTabladir fichas;
    VCKeyArray sinFicha(claves.GetKeylen());
    busqueda.pIndice->BuscaClaves(claves, fichas, sinFicha);
    // Without bLee only the record numbers are sent, and finding none is an error. With bLee the
    // records are followed by the keys that had none, so the client can see an empty result for
    // itself.
    if (!bLee) {
        peticion.conexion.AddToEnvio(fichas);
        return fichas.GetCuenta() > 0 ? eBien : eFichaNoExiste;
    }
    EnviaFichas(peticion, *busqueda.pTabla, fichas);
    peticion.conexion.AddToEnvio(sinFicha);
    return eBien;
}

// --- lists

template <PreparaBusqueda prepara> static unsigned short BuscaLimites(VCPeticion &peticion)
{
    Busqueda busqueda;
    // The parameter after the index must be a valid mode here too, although the search between
    // limits doesn't use it.
    if (const unsigned short nError = ConClaves(prepara, peticion, 0, busqueda))
        return nError;
    VCTabladir fichas;
    busqueda.pIndice->BuscaLimites(peticion.cargas.at(0), peticion.cargas.at(1), fichas);
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short BuscaLimitesConClaves(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = ConClaves(DeTabla, peticion, 0, busqueda))
        return nError;
    // Needs the index's type and key length, because the reply contains keys along with the record
    // numbers.
    VCKeydirArray claves(busqueda.pIndice->GetTipo(), busqueda.pIndice->GetKeylen());
    busqueda.pIndice->BuscaLimites(peticion.cargas.at(0), peticion.cargas.at(1), claves);
    peticion.conexion.AddToEnvio(claves);
    return eBien;
}

// Parts of words must all be found. For whole words a parameter decides this.
template <PreparaBusqueda prepara, bool bTrozos> static unsigned short BuscaFrase(VCPeticion &peticion)
{
    Busqueda busqueda;
    // Calls prepara() directly and not ConClaves(): the payload is a text, whose length has
    // nothing to do with the keys, and the option isn't a mode.
    if (const unsigned short nError = prepara(peticion, 0, busqueda))
        return nError;
    VCTabladir fichas;
    // With bTrozos the option is ignored. For whole words "1" asks for all of them, and anything
    // else, even a missing parameter, doesn't.
    busqueda.pIndice->BuscaFrase(peticion.Texto(0), bTrozos || busqueda.szOpcion == QLatin1String("1"), fichas);
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

// A single value is both limits.
static unsigned short BuscaCampo(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    // With one payload first() and last() are the same, so command 41 looks for a value and
    // command 42, with two payloads, for a range.
    const VCFiltroCampo filtro(pTabla->pTabla, VCIdentificadorPrimario(peticion.Param(1)), peticion.cargas.first(), peticion.cargas.last());
    if (!filtro.Existe())
        return eCampoDesconocido;
    const int nLongitud = int(VCFormatoTabla::De(pTabla->pTabla).m_nLongitud);
    VCTabladir fichas;
    // No index is used: all records of the table are gone through, so the time grows with the
    // table.
    peticion.servidor.m_fichas.RecorreFichas(*pTabla, [&](quint32 nFicha, QByteArray const &buffer) {
        // Cumple() gets a bare pointer without a length, so records shorter than the table's
        // format must be left out before it reads them.
        if (buffer.size() >= nLongitud && filtro.Cumple(buffer.constData()))
            fichas.Add(nFicha);
    });
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short RegeneraIndiceComplejo(VCPeticion &peticion)
{
    VCEjecucion ejecucion(peticion);
    const VCIdentificadorPrimario id(peticion.Param(0));
    // The progress of the work is reported under the index's own name, which is why command 51 has
    // the option eAvanza.
    return peticion.servidor.m_complejos.Rehaz(ejecucion, peticion.pSesion->nInstancia, id, ejecucion.GetAvance(id.GetTexto()))
        ? eBien : eIndiceDesconocido;
}

// Commands 43 and 54 log parameter 1, because their parameter 0 is the transaction. They also lack
// eNoSeEspera, so the session's next commands wait for them even if the client has gone.
const VCFilaComando _aComandosBusquedas[] = {
    {18, "b", BuscaPosicion<DeTabla>, 0},
    {19, "b", BuscaFicha<DeTabla>, 0},
    {20, "b", BuscaClaves<false>, 0, eNoSeEspera},
    {21, "b", BuscaClaves<true>, 0, eNoSeEspera},
    {22, "k", BuscaLimites<DeTabla>, 0, eNoSeEspera},
    {23, "b", BuscaFrase<DeTabla, false>, 0, eNoSeEspera},
    {24, "b", BuscaFrase<DeTabla, true>, 0, eNoSeEspera},
    {38, "k", BuscaLimitesConClaves, 0, eNoSeEspera},
    {41, "b", BuscaCampo, 0, eNoSeEspera},
    {42, "k", BuscaCampo, 0, eNoSeEspera},
    {43, "b", BuscaYBloquea<DeTabla>, 1},
    {51, "", RegeneraIndiceComplejo, 0, eNoSeEspera | eAvanza},
    {52, "b", BuscaPosicion<Complejo>, 0, eNoSeEspera},
    {53, "b", BuscaFicha<Complejo>, 0, eNoSeEspera},
    {54, "b", BuscaYBloquea<Complejo>, 1},
    {55, "k", BuscaLimites<Complejo>, 0, eNoSeEspera},
    {56, "b", BuscaFrase<Complejo, false>, 0, eNoSeEspera},
    {57, "b", BuscaFrase<Complejo, true>, 0, eNoSeEspera},
};
const int _nComandosBusquedas = int(std::size(_aComandosBusquedas));
