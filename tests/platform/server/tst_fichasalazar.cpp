// Several users write random records at the same time, in transactions that end in every possible way, while the
// server is killed or its disk is full. Afterwards the tables must contain what the committed transactions have
// written, with the right totals, links and keys.
#include "../platform/sample/piezas/piezas.cpp"
#include "azar.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "ficheros.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "platform/server/clientecrudo.h"
#include "platform/server/lineamala.h"
#include "platform/server/servidorprueba.h"
#include "protocol/cargaskrtl.h"
#include "protocol/codigos.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include <QSqlDatabase>
#include <QSqlQuery>
#include <atomic>
#include <optional>
#include <thread>

// --- The application: clients have works, these have phases, and these have lines. Each has totals of its details --------------------

static void Suma(VCMapObjeto *pTabla, char const *pszEnlace, char const *pszTotal, char const *pszValor, char const *pszCondicion = "")
{
    // The update hangs on the detail table. It names the link to the master, the total there, and
    // a formula over the detail's own fields. With "CLIENTES", "DEBE" and "#SALDO" on OBRAS, DEBE
    // of a client is the sum of SALDO of its works.
    VCMapObjeto *pActualizacion = pTabla->NewObjeto(EMITipoMapObjeto::Actualizacion);
    SetCampoEnlazadoActualizacion(pActualizacion, Id(pszEnlace));
    VCMapObjeto *pComponente = pActualizacion->NewObjeto(EMITipoMapObjeto::ComponenteActualizacion);
    pComponente->SetDataPropiedad(FilaComponenteActualizacion::Campo, Id(pszTotal));
    pComponente->SetDataPropiedad(FilaComponenteActualizacion::Valor, Formula(pszValor));
    // With the default empty condition all details count. GRANDES has the value "1" and a
    // condition, so it counts lines instead of adding amounts.
    pComponente->SetDataPropiedad(FilaComponenteActualizacion::Condicion, Formula(pszCondicion));
}

// MARCA identifies a record for the whole test, because codes can change and several steps change
// them on purpose. The table is returned so that the call can wrap the one that creates it.
static VCMapObjeto *ConMarca(VCMapObjeto *pTabla)
{
    Campo(pTabla, EMITipoCampo::Numerico, "MARCA", "Marca", 4);
    Indice(pTabla, EMITipoIndice::ClaveUnica, {"MARCA"});
    return pTabla;
}

// Masters must be created before their details, which need the pointer to them. The order of the
// links also matters, because it decides the names of the pointers.
static void CreaTablas(VCMapCaja *pCaja)
{
    // Each transaction that is to be committed writes a note here as its last record. cuadra later
    // takes the note as the proof that the transaction was committed.
    ConMarca(Maestra(pCaja, "DIARIO", "Nota", "Notas"));

    VCMapObjeto *pClientes = ConMarca(Maestra(pCaja, "CLIENTES", "Cliente", "Clientes"));
    CrearIndicePalabras(pClientes);
    CrearIndiceTrozos(pClientes);
    for (char const *pszTotal : {"SALDO", "GRANDES", "DEBE", "PAGA"})
        Campo(pClientes, EMITipoCampo::Numerico, pszTotal, pszTotal, 4);
    // SALDO is a total, so a new amount in a line also moves a key of the client in this index.
    Indice(pClientes, EMITipoIndice::AceptaRepetidas, {"SALDO"});

    // The extension has the code of its client. That is why no code is generated for it, and
    // HazAlgo copies ID from the client.
    VCMapObjeto *pFiscales = NuevaTabla(pCaja, "FISCALES", "Datos fiscales", "Datos fiscales", EMITipoTabla::MaestroExtension, pClientes);
    CrearCampoCodigo(pFiscales, EMIModoGenerarClaves::No);
    CrearIndiceCodigo(pFiscales);
    ConMarca(pFiscales);

    VCMapObjeto *pObras = NuevaTabla(pCaja, "OBRAS", "Obra", "Obras", EMITipoTabla::SubMaestro, pClientes);
    CrearCampoCodigo(pObras, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearIndiceCodigo(pObras);
    ConMarca(pObras);
    Campo(pObras, EMITipoCampo::Numerico, "SALDO", "Saldo", 4);
    // This makes a chain: a line changes SALDO of its work, and that change alters DEBE of the
    // client.
    Suma(pObras, "CLIENTES", "DEBE", "#SALDO");
    // The test numbers its records from 1, so this condition isn't met here. The trigger still has
    // to be evaluated before a work is changed.
    Escribe(CrearTriggerTabla(pObras, EMITipoTrigger::ModificacionAnterior), "If | #MARCA = 0\n    SetRetornoProcesoNo");

    VCMapObjeto *pFases = NuevaTabla(pCaja, "FASES", "Fase", "Fases", EMITipoTabla::SubMaestro, pObras);
    CrearCampoCodigo(pFases, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearIndiceCodigo(pFases);
    ConMarca(pFases);
    for (char const *pszTotal : {"SALDO", "VECES"})
        Campo(pFases, EMITipoCampo::Numerico, pszTotal, pszTotal, 4);
    // Counts the changes of a phase, including those that the server makes itself when a total
    // changes. codigoEnCamino checks the exact number.
    Escribe(CrearTriggerTabla(pFases, EMITipoTrigger::ModificacionPosterior), "ModificarCampo | VECES | #VECES + 1");

    VCMapObjeto *pLineas = ConMarca(NuevaTabla(pCaja, "LINEAS", "Línea", "Líneas", EMITipoTabla::Historico));
    // A pointer to a phase needs the codes of the masters above it, so this link gives the lines
    // CLIENTES, OBRAS and FASES. The next link to the clients therefore gets another name.
    CrearEnlace(pFases, pLineas, true);
    CrearEnlace(pClientes, pLineas, true);                // CLIENTES1: client who pays, maybe another one
    Campo(pLineas, EMITipoCampo::Numerico, "IMPORTE", "Importe", 2);
    Campo(pLineas, EMITipoCampo::AlfaLatin1, "UNA", "Una", 6);
    Campo(pLineas, EMITipoCampo::AlfaLatin1, "OTRA", "Otra", 6);
    VCMapObjeto *pNota = CampoObjeto(pLineas, EMITipoCampoObjeto::Texto, "NOTA", "Nota");
    CrearParteIndiceCampoCompleto(CrearIndicePalabras(pLineas), pNota);
    // A line has two keys in this index, one from UNA and one from OTRA.
    Indice(pLineas, EMITipoIndice::MultiplesClaves, {"UNA", "OTRA"})->SetDataPropiedad(FilaIndice::NumeroDeClaves, static_cast<unsigned char>(2));
    // Only some lines have a key here. A change of IMPORTE from 60 to 40 must remove the key, and
    // a change from 40 to 60 must add one.
    Indice(pLineas, EMITipoIndice::AceptaRepetidas, {"IMPORTE"})->SetDataPropiedad(FilaIndice::CondicionParaIndexar, Formula("#IMPORTE > 50"));
    for (char const *pszMaestro : {"FASES", "OBRAS", "CLIENTES"})
        Suma(pLineas, pszMaestro, "SALDO", "#IMPORTE");
    // The limit itself doesn't count: a line of 51 adds 1 to GRANDES, a line of 50 adds nothing.
    Suma(pLineas, "CLIENTES", "GRANDES", "1", "#IMPORTE > 50");
    Suma(pLineas, "CLIENTES1", "PAGA", "#IMPORTE");

    // A folder can contain folders, and has their total.
    VCMapObjeto *pCarpetas = ConMarca(Maestra(pCaja, "CARPETAS", "Carpeta", "Carpetas"));
    CrearEnlace(pCarpetas, pCarpetas, true);
    for (char const *pszCampo : {"VALOR", "TOTAL"})
        Campo(pCarpetas, EMITipoCampo::Numerico, pszCampo, pszCampo, 4);
    // TOTAL is part of the formula, so an amount climbs through all levels. If C with VALOR 5 is
    // in B, and B with VALOR 3 is in A, then B has TOTAL 5 and A has TOTAL 8.
    Suma(pCarpetas, "CARPETAS", "TOTAL", "#VALOR + #TOTAL");

    // The key takes fields from the line and from two of its masters. A new name of a client must
    // therefore move the keys of all its lines, although the lines themselves don't change.
    IndiceComplejo(pCaja, "LINEAS", "POR_CLIENTE", EMITipoIndice::AceptaRepetidas, {"#CLIENTES.NAME", "#OBRAS.MARCA", "#IMPORTE"});

    // Records that are all alike. Users add them, or a process on the server.
    Campo(NuevaTabla(pCaja, "APUNTES", "Apunte", "Apuntes", EMITipoTabla::Historico), EMITipoCampo::Numerico, "VALOR", "Valor", 4);
    // The process writes VALOR 2 while the users in iguales write 1, so the stored records show
    // who has added them.
    Escribe(Proceso(pCaja, "APUNTA", "Apunta", EMIOrigenDeDatos::Ninguno), R"(
        CrearNuevaFichaMemoria | apunte | APUNTES
            ModificarCampo | VALOR | 2
        AltaFicha | apunte)");

    // Each line has a shadow, which triggers add and delete.
    ConMarca(Maestra(pCaja, "SOMBRAS", "Sombra", "Sombras"));
    Campo(Tabla("SOMBRAS"), EMITipoCampo::Numerico, "VECES", "Veces", 4);
    Variable(pLineas, "M", EMITipoVariable::Numerico);
    // The variable carries MARCA of the line into the block that fills in the shadow. Line and
    // shadow then have the same MARCA, which the other triggers use to find the shadow and Compara
    // uses to check it.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::AltaPosterior), R"(
        SetVariableLocal | M | #MARCA
        CrearNuevaFichaMemoria | sombra | SOMBRAS
            ModificarCampo | MARCA | M
        AltaFicha | sombra)");
    // Random amounts go from 1 to 100, so now and then a change is refused by this rule. Bien
    // treats the refusal as normal, and the model keeps the old amount.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::ModificacionAnterior), "If | #IMPORTE = 13\n    SetRetornoProcesoNo");
    // Random amounts don't reach 200. codigoEnCamino uses this amount on purpose, to have a
    // trigger lower it to 150 and the totals follow.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::ModificacionInterno), "If | #IMPORTE = 200\n    ModificarCampo | IMPORTE | 150");
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::ModificacionPosterior), R"(
        CargarLista | SOMBRAS | MARCA | #MARCA
            RecorrerListaLecturaEscritura
                ModificarCampo | VECES | #VECES + 1)");
    // Without this a deleted line would leave its shadow behind, and Compara would find more
    // shadows than lines.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::BajaInterno), "CargarLista | SOMBRAS | MARCA | #MARCA\n    RecorrerListaEliminandoFichas");
}

// Changes the box for its next version: longer codes and names, a new first field, and a new index.
static void CreaOtraVersion()
{
    // The box is created once in initTestCase, so these changes stay. A later round of cuadra
    // starts with the longer fields and changes the box again.
    VCMapObjeto *pClientes = Tabla("CLIENTES"), *pLineas = Tabla("LINEAS");
    for (VCMapObjeto *pCampo : {GetCampoCodigo(pClientes), GetCampoNombre(pClientes), GetCampoCodigo(Tabla("OBRAS")), GetCampoCodigo(Tabla("FASES"))})
        SetLongitudCampo(pCampo, GetLongitudCampo(pCampo) + 1);
    // Pointers contain the codes of their masters, so they have to be adjusted after the codes
    // have become longer, not before.
    for (char const *pszTabla : {"OBRAS", "FASES", "FISCALES", "LINEAS"}) {
        for (int i = 0; i < NumeroCampos(Tabla(pszTabla)); i++) {
            if (VCMapObjeto *pCampo = GetCampo(Tabla(pszTabla), i); GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro)
                AjustaInfoCampoPuntero(pCampo);
        }
    }
    // The new field goes to position 0 and moves all others by one. Code that kept field numbers
    // from before would now use the wrong fields.
    SetTipoCampo(pLineas->InsertNewObjeto(EMITipoMapObjeto::Campo, 0), EMITipoCampo::Fecha);
    // The lines exist already when this index arrives, so the server must build its keys from the
    // stored records.
    Indice(pLineas, EMITipoIndice::AceptaRepetidas, {"OTRA", "IMPORTE"});
}

// Looks the number up in the current definition at each call, so Pon and Da still work after
// CreaOtraVersion has moved the fields.
static int NumeroCampo(VCRegistro const &registro, char const *pszCampo)
{
    return registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id(pszCampo));
}
static void Pon(VCRegistro &registro, char const *pszCampo, int nValor) { registro.SetCampo(NumeroCampo(registro, pszCampo), nValor); }
// The value is read as text. An empty field gives 0, the same number that QMap::value() returns
// for an unknown code, so "no master" is 0 everywhere in the model.
static int Da(VCRegistro const &registro, char const *pszCampo)
{
    QString szTexto;
    registro.GetCampo(NumeroCampo(registro, pszCampo), szTexto);
    return szTexto.toInt();
}

// --- What the records should be ------------------------------------------------------------------------------------------

using Valores = QMap<QString, int>;                      // fields of one record; a pointer as MARCA of the master
// What one successful write has changed. valores has only the fields that the step has set. Empty
// Valores() means that the record exists, and is not the same as no value at all.
struct Cambio
{
    char const *pszTabla;
    int nMarca;
    std::optional<Valores> valores;                      // empty: the record is deleted
};
// One transaction as its user has seen it. cuadra compares this with the notes that it finds in
// the database.
struct Trabajo
{
    // eHecho: the server has confirmed the commit. eDeshecho: the transaction must have left
    // nothing. eEnDuda: no answer came to the commit, so both results are right, and the note
    // decides.
    enum EFin { eHecho, eDeshecho, eEnDuda };
    // MARCA of the note that the transaction writes last. A transaction that has waited for its records has a higher one.
    int nMarca;
    EFin eFin;
    // In the order of the writes, because a later change of a record replaces an earlier one.
    QList<Cambio> cambios;
};
using Modelo = QMap<QString, QMap<int, Valores>>;        // by table and MARCA

// Must be called in the order in which the transactions changed the same records, or an old value
// would replace a newer one.
static void Aplica(Modelo &modelo, Trabajo const &trabajo)
{
    for (Cambio const &cambio : trabajo.cambios) {
        auto &tabla = modelo[cambio.pszTabla];
        if (cambio.valores) {
            // Creates the record if it isn't there yet. The loop then replaces only the fields of
            // the change: {FASES 3, IMPORTE 40} with the change {IMPORTE 70} becomes {FASES 3,
            // IMPORTE 70}.
            Valores &valores = tabla[cambio.nMarca];
            for (auto it = cambio.valores->cbegin(); it != cambio.valores->cend(); ++it)
                valores[it.key()] = it.value();
            continue;
        }
        tabla.remove(cambio.nMarca);
        // The extension disappears with its client. Works aren't removed here, because the test
        // expects the server to refuse the deletion of a client that still has some. QByteArray
        // makes this a comparison of texts, not of addresses.
        if (cambio.pszTabla == QByteArray("CLIENTES"))
            modelo["FISCALES"].remove(cambio.nMarca);
    }
}

// Rebuilds the indexes of the table.
static bool Regenera(ClienteCrudo const &cliente, char const *pszTabla)
{
    // The call is built from the address and key of the client, which stays const. A failure
    // therefore doesn't alter its nError, and in Trabaja it isn't counted as a refusal.
    static const VCFilaLlamada fila {"", 'R', 31, eLlamadaRepite | eLlamadaEntretenida};
    return VCLlamadaRemota(fila, cliente.szUrl, cliente.szClave).Param(pszTabla).Ejecuta();
}

// Returns all records that the complex index POR_CLIENTE contains, in its order.
static QList<unsigned int> PorCliente(ClienteCrudo &cliente)
{
    static const int nKeylen = GetLongitudClaveIndiceComplejo(De(EMITipoMapObjeto::IndiceComplejo, "POR_CLIENTE"));
    VCTabladir fichas;
    // The range goes from a key of zero bytes to one of 0xFF bytes. No key of this length sorts
    // outside these limits, so the reply has the whole index.
    cliente.Llama(55, {"POR_CLIENTE", "0"}, [](Socket &s) {
        s.AddToEnvio(static_cast<unsigned int>(nKeylen));
        s.AddToEnvio(QByteArray(nKeylen, '\0').constData(), nKeylen);
        s.AddToEnvio(QByteArray(nKeylen, '\xFF').constData(), nKeylen);
    }, [&](Socket &s) { s.ReadResponse(fichas); });
    return QList<unsigned int>(fichas.begin(), fichas.end());
}

// --- A user ----------------------------------------------------------------------------------------------------------------

static std::atomic<int> s_nMarcas {0}, s_nHechos {0};
// cuadra sets it when there have been enough commits. The users look at it only between two
// actions, so a transaction that has begun still gets its end.
static std::atomic<bool> s_bFin {false};
// Highest record number that has been added to each table, as far as the users know. Toma chooses
// between 1 and this number, so it can hit records that were deleted or rolled back.
static std::atomic<unsigned int> s_anFichas[7];
// The order is fixed: Toma and Anade get the position as a number, such as 2 for LINEAS and 6 for
// FASES, and s_anFichas uses the same positions.
static char const *const s_apszTablas[] = {"CLIENTES", "OBRAS", "LINEAS", "FISCALES", "DIARIO", "CARPETAS", "FASES"};

// One user with an own connection and an own random sequence, run by one thread. Users share only
// the atomic counters above. m_trabajos and m_rechazos have no lock, so others may read them only
// after the thread has been joined.
class Empleado
{
public:
    // The seed fixes the choices of this user, but not how the threads meet on the server. The
    // same seed can therefore end in different data.
    Empleado(quint32 nSemilla, ClienteCrudo const &cliente) : m_azar(nSemilla), m_cliente(cliente) {}
    // Adds clients, works, phases and lines before the other users begin. Otherwise all
    // would wait for the same few records.
    void Prepara()
    {
        // Gives 10 clients, 16 works, 16 phases and 16 lines. This order is needed because each
        // kind needs records of the kind before it.
        QList<int> pasos;
        for (int nQue : {0, 1, 22, 3})
            pasos += QVector<int>(nQue ? 16 : 10, nQue).toList();
        HazTransaccion(pasos);
    }
    void Trabaja()
    {
        // Each test applies only if those before it failed: 10% read the index, 4.5% rebuild
        // indexes (a twentieth of 90%), about 8.6% rename a client, and the other 77% or so are
        // transactions.
        while (!s_bFin) {
            if (Uno(10) == 0)
                PorCliente(m_cliente);
            else if (Uno(20) == 0)
                Regenera(m_cliente, s_apszTablas[Uno(7)]);
            else if (Uno(10) == 0)
                CambiaSinBloquear();
            else
                HazTransaccion({});
        }
    }
    void Sale() { m_cliente.Sale(); }
    // Has an entry for each transaction that got a number from the server, also for those that
    // were undone.
    QList<Trabajo> m_trabajos;
    QMap<QString, int> m_rechazos;

private:
    // Gives 0 to nDe - 1, so nDe must be greater than 0.
    int Uno(int nDe) { return int(m_azar() % quint32(nDe)); }
    // Returns bHecho. A refusal by a rule doesn't end the transaction, other failures do.
    bool Bien(bool bHecho)
    {
        // These are answers that random work is bound to get, such as a locked record or a code
        // that is taken. The step has changed nothing, and the transaction can go on.
        static const QSet<int> reglas {eFichaBloqueada, eFichaConPlurales, eCodigoRepetido, eCodigoNoValido, eClaveRepetida, eFichaYaNoExiste, eNegadaPorTrigger};
        if (!bHecho)
            m_rechazos[QString::number(m_cliente.nError)]++;
        // Once false, m_bViva stays false until the next transaction begins. Writes in a
        // transaction must pass through here. Otherwise one with an unknown result could be
        // followed by a commit, and the model would be wrong.
        m_bViva = m_bViva && (bHecho || reglas.contains(m_cliente.nError));
        return bHecho;
    }
    bool Toma(VCRegistro &registro, int nTabla)
    {
        // Read once into a local variable, because other threads raise the number meanwhile.
        const unsigned int nFichas = s_anFichas[nTabla];
        // Record numbers start at 1, and 0 stands for a table without records, which makes the
        // function return false.
        const unsigned int nFicha = nFichas ? 1 + m_azar() % nFichas : 0;
        // The order matters. A record that can't be read, for example because it was deleted, only
        // ends the step. A lock that fails goes through Bien and can end the transaction.
        return nFicha && m_cliente.Lee(registro, nFicha) && Bien(m_cliente.Bloquea(registro, nFicha, m_szTransaccion));
    }
    bool Anade(VCRegistro &registro, int nTabla, int nMarca)
    {
        Pon(registro, "MARCA", nMarca);
        if (!Bien(m_cliente.Alta(registro, m_szTransaccion)))
            return false;
        // Raises the number only if the own one is higher. If the exchange fails, nAntes gets the
        // current value and the loop tests again: a thread with record 12 stops when another one
        // has already stored 15.
        unsigned int nAntes = s_anFichas[nTabla];
        while (nAntes < registro.m_nDir && !s_anFichas[nTabla].compare_exchange_weak(nAntes, registro.m_nDir)) { }
        return true;
    }
    // Changes a client's name without a lock. The model doesn't contain names, but the indexes do.
    void CambiaSinBloquear()
    {
        VCRegistro cliente(Tabla("CLIENTES"));
        // The minimum of 1 avoids a division by zero while there are no clients.
        if (!m_cliente.Lee(cliente, 1 + m_azar() % qMax(1u, s_anFichas[0].load())))
            return;
        cliente.IgualaBuffers();
        cliente.SetCampoNombre(QStringLiteral("Otro %1 de la plaza %2").arg(Uno(1000)).arg(Uno(9)));
        // The result doesn't matter. Names aren't in the model, and Compara checks the index keys
        // against whichever name was stored.
        m_cliente.Mezcla(cliente);
    }
    void PonNota(VCRegistro &linea, int nNota)
    {
        // The number must stay the second word, because Compara cuts it out there. "nota 12 sobre
        // la obra 5" gives 12.
        linea.NewCampoObjeto(Id("NOTA"))->SetTexto(QStringLiteral("nota %1 sobre la obra %2").arg(nNota).arg(nNota % 7));
        // UNA and OTRA come from the same 500 values, so a line sometimes has the same text in
        // both and gives the index of two keys one key twice.
        for (char const *pszCampo : {"UNA", "OTRA"})
            linea.SetCampo(NumeroCampo(linea, pszCampo), QString::number(Uno(500)));
    }
    void HazAlgo(int nQue);
    void HazTransaccion(QList<int> const &pasos);        // empty: random steps, and a random end

    std::mt19937 m_azar;
    ClienteCrudo m_cliente;
    QString m_szTransaccion;
    // False after a failure that isn't a rule. The transaction must then be rolled back and not
    // committed.
    bool m_bViva = true;
    // Writes of the current transaction that the server has accepted. They reach the model only if
    // the note of the transaction is found later.
    QList<Cambio> m_cambios;
};

// Does one random step: it locks the records that it needs, fills in the fields, and writes. A
// change is noted only if the write succeeded, so a refused step leaves the model as it was.
// Numbers that share a case make that step more frequent.
void Empleado::HazAlgo(int nQue)
{
    VCRegistro cliente(Tabla("CLIENTES")), obra(Tabla("OBRAS")), linea(Tabla("LINEAS")), fiscales(Tabla("FISCALES"));
    VCRegistro fase(Tabla("FASES")), carpeta(Tabla("CARPETAS")), padre(Tabla("CARPETAS"));
    const auto cambia = [this](VCRegistro &registro) { return Bien(m_cliente.Modifica(registro, m_szTransaccion)); };
    const auto borra = [this](VCRegistro &registro, char const *pszTabla) {
        // MARCA is taken before the deletion, while the record surely still has its fields.
        const int nMarca = Da(registro, "MARCA");
        if (Bien(m_cliente.Borra(registro, m_szTransaccion)))
            m_cambios.append({pszTabla, nMarca, std::nullopt});
    };
    // A pointer to a sub-master contains its code and those of the masters above it.
    const auto ponObra = [&obra](VCRegistro &registro) {
        Pon(registro, "CLIENTES", Da(obra, "CLIENTES"));
        Pon(registro, "OBRAS", Da(obra, "ID"));
    };
    // All three codes come from the phase itself, which is locked, so they belong together. A
    // mixture of codes from different records could point to a phase that doesn't exist.
    const auto ponFase = [&] {
        Pon(linea, "CLIENTES", Da(fase, "CLIENTES"));
        Pon(linea, "OBRAS", Da(fase, "OBRAS"));
        Pon(linea, "FASES", Da(fase, "ID"));
    };
    // The step takes a MARCA even if it adds nothing. Gaps do no harm, only a repeated number
    // would. Amounts go from 1 to 100, so about half of the lines are over the limit of 50.
    const int nMarca = ++s_nMarcas, nImporte = 1 + Uno(100);
    switch (nQue) {
    case 0:
        cliente.SetCampoNombre(QStringLiteral("Cliente %1 de la calle %2").arg(nMarca).arg(Uno(9)));
        if (Anade(cliente, 0, nMarca))
            m_cambios.append({"CLIENTES", nMarca, Valores()});
        break;
    case 1:
    case 2:
        if (!Toma(cliente, 0))
            break;
        // The record gets the code of the client, but the model gets its MARCA. A later change of
        // the code then doesn't need any change in the model.
        Pon(obra, "CLIENTES", Da(cliente, "ID"));
        if (Anade(obra, 1, nMarca))
            m_cambios.append({"OBRAS", nMarca, Valores {{"CLIENTES", Da(cliente, "MARCA")}}});
        break;
    case 3:
    case 4:
    case 5:
    case 6:
        // The client who pays is chosen apart from the phase, so the line often belongs to one
        // client and is paid by another. SALDO and PAGA then go to different records.
        if (!Toma(fase, 6) || !Toma(cliente, 0))
            break;
        ponFase();
        Pon(linea, "CLIENTES1", Da(cliente, "ID"));
        Pon(linea, "IMPORTE", nImporte);
        PonNota(linea, nMarca);
        if (Anade(linea, 2, nMarca))
            m_cambios.append({"LINEAS", nMarca, Valores {{"FASES", Da(fase, "MARCA")}, {"CLIENTES1", Da(cliente, "MARCA")}, {"IMPORTE", nImporte}, {"NOTA", nMarca}}});
        break;
    case 7:
        if (!Toma(linea, 2))
            break;
        Pon(linea, "IMPORTE", nImporte);
        PonNota(linea, nMarca);
        if (cambia(linea))
            m_cambios.append({"LINEAS", Da(linea, "MARCA"), Valores {{"IMPORTE", nImporte}, {"NOTA", nMarca}}});
        break;
    // Moves a line to another phase. The old phase, work and client must lose the amount, and the
    // new ones must get it.
    case 8:
        if (!Toma(fase, 6) || !Toma(linea, 2))
            break;
        ponFase();
        if (cambia(linea))
            m_cambios.append({"LINEAS", Da(linea, "MARCA"), Valores {{"FASES", Da(fase, "MARCA")}}});
        break;
    case 9:
        if (Toma(linea, 2))
            borra(linea, "LINEAS");
        break;
    // Moves a work to another client. Its phases and lines must follow with new pointers and
    // totals, but the model changes only in the work, because phases point to its MARCA and lines
    // to that of the phase.
    case 10:
        if (!Toma(cliente, 0) || !Toma(obra, 1))
            break;
        Pon(obra, "CLIENTES", Da(cliente, "ID"));
        if (cambia(obra))
            m_cambios.append({"OBRAS", Da(obra, "MARCA"), Valores {{"CLIENTES", Da(cliente, "MARCA")}}});
        break;
    case 11:
        if (Toma(cliente, 0)) {
            // The new code may belong to another client, and then the change is refused. If it
            // succeeds, the server must write it into all pointers to this client. No change is
            // noted, because the model doesn't contain codes.
            Pon(cliente, "ID", 1 + Uno(5000));
            cambia(cliente);
        }
        break;
    case 12:
        if (Toma(obra, 1))
            borra(obra, "OBRAS");
        break;
    case 13:
        if (Toma(cliente, 0))
            borra(cliente, "CLIENTES");
        break;
    // Uses the MARCA of the client again, which is unique within FISCALES as long as a client has
    // one extension. A second one for the same client is refused.
    case 14:
        if (!Toma(cliente, 0))
            break;
        Pon(fiscales, "ID", Da(cliente, "ID"));
        if (Anade(fiscales, 3, Da(cliente, "MARCA")))
            m_cambios.append({"FISCALES", Da(cliente, "MARCA"), Valores()});
        break;
    case 15:
        if (Toma(fiscales, 3))
            borra(fiscales, "FISCALES");
        break;
    case 16:
        if (!Toma(linea, 2) || !Toma(cliente, 0))
            break;
        Pon(linea, "CLIENTES1", Da(cliente, "ID"));
        if (cambia(linea))
            m_cambios.append({"LINEAS", Da(linea, "MARCA"), Valores {{"CLIENTES1", Da(cliente, "MARCA")}}});
        break;
    case 17:
    case 18:
        // Unlike the other steps this one goes on without a master, and then adds a folder at the
        // top level.
        if (Toma(padre, 5))
            Pon(carpeta, "CARPETAS", Da(padre, "ID"));
        Pon(carpeta, "VALOR", nImporte);
        // Toma may have ended the transaction without leaving the case, so m_bViva has to be
        // tested before the write.
        if (m_bViva && Anade(carpeta, 5, nMarca))
            m_cambios.append({"CARPETAS", nMarca, Valores {{"CARPETAS", Da(padre, "MARCA")}, {"VALOR", nImporte}}});
        break;
    // The parent must have the lower MARCA. Folder 20 can move into 12, but 12 can't move into 20,
    // so two moves can't put a pair of folders into each other.
    case 19:
        // A folder is never moved into itself.
        if (!Toma(padre, 5) || !Toma(carpeta, 5) || Da(padre, "MARCA") >= Da(carpeta, "MARCA"))
            break;
        Pon(carpeta, "CARPETAS", Da(padre, "ID"));
        Pon(carpeta, "VALOR", nImporte);
        if (cambia(carpeta))
            m_cambios.append({"CARPETAS", Da(carpeta, "MARCA"), Valores {{"CARPETAS", Da(padre, "MARCA")}, {"VALOR", nImporte}}});
        break;
    case 20:
        if (Toma(carpeta, 5)) {
            // The folders inside point to this code and must get the new one. As with clients, the
            // model stays the same.
            Pon(carpeta, "ID", 1 + Uno(5000));
            cambia(carpeta);
        }
        break;
    case 21:
        if (Toma(carpeta, 5))
            borra(carpeta, "CARPETAS");
        break;
    case 22:
    case 23:
        if (!Toma(obra, 1))
            break;
        ponObra(fase);
        if (Anade(fase, 6, nMarca))
            m_cambios.append({"FASES", nMarca, Valores {{"OBRAS", Da(obra, "MARCA")}}});
        break;
    // Moves a phase with its lines to another work, perhaps of another client. The amounts have to
    // leave the totals of the old work and client and arrive at the new ones.
    case 24:
        if (!Toma(obra, 1) || !Toma(fase, 6))
            break;
        ponObra(fase);
        if (cambia(fase))
            m_cambios.append({"FASES", Da(fase, "MARCA"), Valores {{"OBRAS", Da(obra, "MARCA")}}});
        break;
    case 25:
        if (Toma(fase, 6))
            borra(fase, "FASES");
        break;
    }
}

// Begins a transaction, does its steps, writes the note and then commits or rolls back. The result
// goes to m_trabajos with the changes that should be found if the note is.
void Empleado::HazTransaccion(QList<int> const &pasos)
{
    m_szTransaccion = m_cliente.Inicia();
    // Nothing was begun, so there is nothing to record or roll back.
    if (m_szTransaccion == "0")                          // no transaction: the server may be stopped
        return;
    m_bViva = true;
    m_cambios.clear();
    std::optional<QPair<unsigned int, int>> vuelta;      // point to roll back to: operations and changes
    for (int nQue : pasos)
        HazAlgo(nQue);
    // Given steps replace the random ones. Otherwise there are 1 to 5 steps, and fewer if the
    // transaction dies.
    for (int n = pasos.isEmpty() ? 1 + Uno(5) : 0; m_bViva && n > 0; n--) {
        HazAlgo(Uno(26));
        // At most one point is remembered in a transaction, after a step with a chance of one in
        // four. It stays valid after a rollback, so the transaction can return to it more than
        // once.
        if (m_bViva && !vuelta && Uno(4) == 0) {
            unsigned int nOperaciones = 0;
            // Not passed through Bien: if the call fails, the transaction only has no point to
            // return to. The number of changes is kept with that of the operations, so that server
            // and model go back to the same place.
            if (m_cliente.Llama(58, {m_szTransaccion}, {}, [&](Socket &s) { s.ReadResponse(nOperaciones); }))
                vuelta = QPair<unsigned int, int>(nOperaciones, m_cambios.size());
        } else if (m_bViva && vuelta && Uno(3) == 0) {
            // The number of operations is sent in base 16. If the point was set after 2 changes
            // and there are 5 now, the last 3 are removed, but only when the server has confirmed
            // the rollback.
            if (Bien(m_cliente.Llama(27, {m_szTransaccion, QString::number(vuelta->first, 16)})))
                m_cambios.erase(m_cambios.begin() + vuelta->second, m_cambios.end());
        }
    }
    VCRegistro nota(Tabla("DIARIO"));
    // The number for the note must be taken here, when the steps already hold their locks. Taken
    // at the beginning, it could be lower than that of a transaction for which this one had to
    // wait.
    Trabajo trabajo {++s_nMarcas, Trabajo::eDeshecho, m_cambios};
    // One in four random transactions is given up on purpose after its note was written. That of
    // Prepara is always meant to be committed, because the users need its records.
    if (m_bViva && Anade(nota, 4, trabajo.nMarca) && (!pasos.isEmpty() || Uno(4) != 0)) {
        const bool bHecho = m_cliente.Finaliza(m_szTransaccion);
        // Error numbers up to eSinRespuesta mean that no answer came, so the commit may have
        // happened. With a higher one the server has answered and refused.
        trabajo.eFin = bHecho ? Trabajo::eHecho : m_cliente.nError <= eSinRespuesta ? Trabajo::eEnDuda : Trabajo::eDeshecho;
    }
    // Repeats the rollback until it succeeds, as clients do, because the transaction still locks its records.
    for (int i = 0; trabajo.eFin != Trabajo::eHecho && i < 50 && !m_cliente.Aborta(m_szTransaccion) && m_cliente.nError != eTransaccionDesconocida; i++)
        QThread::msleep(50);
    // Counts confirmed commits only. Estorba waits for this number, so the disturbances follow the
    // real progress of the users.
    s_nHechos += trabajo.eFin == Trabajo::eHecho;
    m_trabajos.append(trabajo);
}

// --- The test ----------------------------------------------------------------------------------------------------------------

class tst_FichasAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void codigoEnCamino_data();
    void codigoEnCamino();
    void cuadra_data() { AlAzar::Rondas(2); }
    void cuadra();
    void iguales_data() { AlAzar::Rondas(1); }
    void iguales();

private:
    bool GuardaCaja()
    {
        // The number tells versions of the box apart. cuadra compares it with the one that the
        // client gets after the conversion.
        m_pCaja->m_nHistoria++;
        return EscribeFichero(m_cajas.filePath(m_pCaja->m_szID), ImagenKrtl(*m_pCaja));
    }
    void Estorba(quint32 nSemilla);
    QString Claves();
    QList<VCRegistro> Fichas(char const *pszTabla);
    void Compara(Modelo const *pModelo);                 // null: only checks totals, links and keys

    // m_cajas must stay before m_szCopia, because members are initialized in the order of their
    // declaration and the second one uses the first.
    QTemporaryDir m_casa, m_cajas;
    const QString m_szCopia = m_cajas.filePath("copia");
    VCMapCaja *m_pCaja = nullptr;
    // The server that Claves and Compara look at. cuadra exchanges it for a while to check a copy
    // with the same code.
    std::unique_ptr<ServidorPrueba> m_pServidor;
    ClienteCrudo m_ana;
};

void tst_FichasAlAzar::initTestCase()
{
    // Must come first, so that what is stored under the home directory goes to a temporary one.
    qputenv("HOME", m_casa.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_casa.filePath("log"), false, QString());
    m_pCaja = GetEstibador()->NewCajaDatos();
    // The deploy command uses this alias to name the box.
    m_pCaja->m_szAlias = "DATOS";
    CreaTablas(m_pCaja);
    QVERIFY(GuardaCaja());
}

// Disturbs the server until there are enough commits. A failed check returns only from this
// function, so cuadra can still stop its threads afterwards.
void tst_FichasAlAzar::Estorba(quint32 nSemilla)
{
    std::mt19937 azar(nSemilla);
    const int nVeces = AlAzar::Veces(50);
    for (quint32 nQue = nSemilla; s_nHechos < nVeces; nQue++) {          // the four disturbances take turns
        // Waits for 5 to 24 more commits, but not beyond the goal. With 12 commits and a random 7
        // it waits until there are 24.
        const int nHasta = qMin(nVeces, s_nHechos + 5 + int(azar() % 20));
        // Fails if the users make no progress for so long, for example because a lock was never
        // released.
        QTRY_VERIFY_WITH_TIMEOUT(s_nHechos >= nHasta, 100000);
        switch (nQue % 4) {
        case 0:
            // The room is none, half or all of the present size of the log, plus up to 39999
            // bytes. With a log of 100000 bytes, a factor of 1 and 500 more, it is 50500. The
            // limit thus strikes at different places in a write.
            m_pServidor->PonSitio(QFileInfo(m_pServidor->GetSenda("server.db-wal")).size() * int(azar() % 3) / 2 + int(azar() % 40000));
            QTest::qWait(int(azar() % 200));
            // The limit has to be removed, or the users might not reach the next number of
            // commits.
            m_pServidor->PonSitio(-1);
            break;
        case 1:
            m_pServidor->Para();
            QVERIFY(m_pServidor->Empieza());
            break;
        case 2:
            // Unlike the stop above, this gives the server no chance to finish its work. What was
            // confirmed must be on the disk already.
            m_pServidor->Mata();
            QVERIFY(m_pServidor->Empieza());
            break;
        default:
            // One copy for each round is enough. cuadra deletes the old one when it begins.
            if (QFile::exists(m_szCopia))
                break;
            QCOMPARE(m_pServidor->Verbo({"copy", m_szCopia}), 0);
            break;
        }
    }
}

// Returns all stored keys, one in each line.
QString tst_FichasAlAzar::Claves()
{
    // The inner block destroys the query and the connection before removeDatabase(), which
    // otherwise warns that the connection is still in use.
    QStringList claves;
    {
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "claves");
        base.setDatabaseName(m_pServidor->GetSenda("server.db"));
        // If the database can't be opened, the query fails and the result is empty. Compara
        // notices this, because it demands more keys than lines.
        QSqlQuery fila(base.open() ? base : QSqlDatabase());
        // The fixed order and the names instead of numbers make two results comparable line by
        // line. Keys are binary, so they are shown in hexadecimal.
        fila.exec("SELECT t.nombre, i.nombre, hex(clave), ficha, cedida FROM claves JOIN indices i ON i.numero = indice JOIN tablas t ON t.numero = tabla ORDER BY 1, 2, 3, 4");
        while (fila.next())
            claves.append(QStringLiteral("%1.%2 %3 %4 %5").arg(fila.value(0).toString(), fila.value(1).toString(), fila.value(2).toString(), fila.value(3).toString(), fila.value(4).toString()));
    }
    QSqlDatabase::removeDatabase("claves");
    return claves.join('\n');
}

QList<VCRegistro> tst_FichasAlAzar::Fichas(char const *pszTabla)
{
    // A record that is listed but can't be read is left out, and is then missing in the comparison
    // with the model.
    QList<VCRegistro> fichas;
    VCRegistro registro(Tabla(pszTabla));
    for (unsigned int nFicha : m_ana.Todas(registro)) {
        if (m_ana.Lee(registro, nFicha))
            fichas.append(registro);
    }
    return fichas;
}

// QMap is sorted by key, so equal tables give equal texts. A work looks like "12 CLIENTES=3".
static QString Texto(QMap<int, Valores> const &tabla)
{
    QStringList lineas;
    for (auto it = tabla.cbegin(); it != tabla.cend(); ++it) {
        QString szLinea = QString::number(it.key());
        for (auto campo = it.value().cbegin(); campo != it.value().cend(); ++campo)
            szLinea += QStringLiteral(" %1=%2").arg(campo.key()).arg(campo.value());
        lineas.append(szLinea);
    }
    return lineas.join('\n');
}

// Returns the first lines that differ, because the texts may have thousands.
static QString Difieren(QString const &szHay, QString const &szDebe)
{
    // The sets make the search fast, and the lists keep the order for the message. Only the
    // presence of a line counts, not how often it occurs.
    const QStringList hay = szHay.split('\n'), debe = szDebe.split('\n');
    const QSet<QString> enHay(hay.begin(), hay.end()), enDebe(debe.begin(), debe.end());
    QStringList sobran, faltan;
    for (QString const &sz : hay)
        if (!enDebe.contains(sz))
            sobran.append(sz);
    for (QString const &sz : debe)
        if (!enHay.contains(sz))
            faltan.append(sz);
    // An empty text means that both are equal, so callers compare the result with QString().
    return sobran.isEmpty() && faltan.isEmpty() ? QString() : "there is:\n" + sobran.mid(0, 10).join('\n') + "\nthere should be:\n" + faltan.mid(0, 10).join('\n');
}

// Reads all tables back through the server, replaces codes by MARCA and calculates the totals
// anew. The server must be running and m_ana must be logged in. The indexes are rebuilt at the
// end. A failed check returns only from here, so the caller has to ask whether the test has
// failed.
void tst_FichasAlAzar::Compara(Modelo const *pModelo)
{
    Modelo hay;
    QMap<int, int> clientes;                             // MARCA by code
    QMap<QPair<int, int>, int> obras;
    // totales has what the server has stored, and sumas what the details give. Both are kept by
    // MARCA and compared as texts.
    QMap<int, Valores> totalesClientes, totalesObras, sumasClientes, sumasObras;
    for (VCRegistro const &cliente : Fichas("CLIENTES")) {
        const int nMarca = Da(cliente, "MARCA");
        QVERIFY2(!clientes.contains(Da(cliente, "ID")), "two clients with one code");
        clientes.insert(Da(cliente, "ID"), nMarca);
        hay["CLIENTES"][nMarca] = {};
        totalesClientes[nMarca] = {{"SALDO", Da(cliente, "SALDO")}, {"GRANDES", Da(cliente, "GRANDES")}, {"DEBE", Da(cliente, "DEBE")}, {"PAGA", Da(cliente, "PAGA")}};
        // Starting with zeros gives clients without lines a row too. Their totals must then be 0,
        // as after the deletion of the last line.
        sumasClientes[nMarca] = {{"SALDO", 0}, {"GRANDES", 0}, {"DEBE", 0}, {"PAGA", 0}};
    }
    for (VCRegistro const &fiscales : Fichas("FISCALES")) {
        hay["FISCALES"][Da(fiscales, "MARCA")] = {};
        // An extension whose client is gone gives 0 here, which no record has as MARCA.
        QCOMPARE(clientes.value(Da(fiscales, "ID")), Da(fiscales, "MARCA"));
    }
    for (VCRegistro const &obra : Fichas("OBRAS")) {
        const int nMarca = Da(obra, "MARCA"), nCliente = clientes.value(Da(obra, "CLIENTES"));
        // Works are numbered within their client, so a code is unique only together with that of
        // the client. Phases need three codes for the same reason.
        const QPair<int, int> codigo(Da(obra, "CLIENTES"), Da(obra, "ID"));
        QVERIFY2(!obras.contains(codigo), "two works with one code");
        obras.insert(codigo, nMarca);
        hay["OBRAS"][nMarca] = {{"CLIENTES", nCliente}};
        totalesObras[nMarca] = {{"SALDO", Da(obra, "SALDO")}};
        sumasObras[nMarca] = {{"SALDO", 0}};
    }
    QMap<QList<int>, int> fases;
    QMap<int, Valores> totalesFases, sumasFases;
    for (VCRegistro const &fase : Fichas("FASES")) {
        const int nMarca = Da(fase, "MARCA");
        const QList<int> codigo {Da(fase, "CLIENTES"), Da(fase, "OBRAS"), Da(fase, "ID")};
        QVERIFY2(!fases.contains(codigo), "two phases with one code");
        fases.insert(codigo, nMarca);
        hay["FASES"][nMarca] = {{"OBRAS", obras.value({codigo.at(0), codigo.at(1)})}};
        totalesFases[nMarca] = {{"SALDO", Da(fase, "SALDO")}};
        sumasFases[nMarca] = {{"SALDO", 0}};
    }
    for (VCRegistro &linea : Fichas("LINEAS")) {
        const int nFase = fases.value({Da(linea, "CLIENTES"), Da(linea, "OBRAS"), Da(linea, "FASES")});
        const int nObra = obras.value({Da(linea, "CLIENTES"), Da(linea, "OBRAS")}), nImporte = Da(linea, "IMPORTE"), nPaga = clientes.value(Da(linea, "CLIENTES1"));
        QString szNota;
        VCBuffer contenido;
        linea.GetCampo(NumeroCampo(linea, "NOTA"), szNota);
        // The field itself only has a reference to the text. This call fetches the content, which
        // is then decoded through the object of the field.
        m_ana.Llama(17, {"LINEAS", szNota}, {}, [&](Socket &s) { s.ReadResponse(contenido); });
        VCCampoObjeto *pNota = linea.NewCampoObjeto(Id("NOTA"));
        pNota->SetContenido(contenido);
        pNota->GetTexto(szNota);
        hay["LINEAS"][Da(linea, "MARCA")] = {{"FASES", nFase}, {"CLIENTES1", nPaga}, {"IMPORTE", nImporte}, {"NOTA", szNota.section(' ', 1, 1).toInt()}};
        // If a pointer leads nowhere, nFase is 0 and the amount creates a row 0 in the sums. The
        // stored totals have no such row, so the comparison fails.
        sumasFases[nFase]["SALDO"] += nImporte;
        sumasObras[nObra]["SALDO"] += nImporte;
        // PAGA belongs to the client who pays. The other three totals belong to the client of the
        // work.
        sumasClientes[nPaga]["PAGA"] += nImporte;
        const int nCliente = clientes.value(Da(linea, "CLIENTES"));
        sumasClientes[nCliente]["SALDO"] += nImporte;
        // DEBE adds up SALDO of the works, and these add up the lines, so it must reach the same
        // sum as SALDO of the client.
        sumasClientes[nCliente]["DEBE"] += nImporte;
        sumasClientes[nCliente]["GRANDES"] += nImporte > 50;
    }
    // Folders need several passes: the parent of a folder may come later in the list, so all codes
    // must be known before the first pointer is resolved.
    QMap<int, int> carpetas;
    QMap<int, Valores> totalesCarpetas, sumasCarpetas;
    const QList<VCRegistro> todas = Fichas("CARPETAS");
    for (VCRegistro const &carpeta : todas)
        carpetas.insert(Da(carpeta, "ID"), Da(carpeta, "MARCA"));
    // Two folders with one code would share an entry, and the map would be smaller than the list.
    QCOMPARE(carpetas.size(), todas.size());
    for (VCRegistro const &carpeta : todas) {
        const int nMarca = Da(carpeta, "MARCA"), nPadre = carpetas.value(Da(carpeta, "CARPETAS"));
        hay["CARPETAS"][nMarca] = {{"CARPETAS", nPadre}, {"VALOR", Da(carpeta, "VALOR")}};
        totalesCarpetas[nMarca] = {{"TOTAL", Da(carpeta, "TOTAL")}};
        sumasCarpetas[nMarca] = {{"TOTAL", 0}};
    }
    for (VCRegistro const &carpeta : todas) {
        // Climbs from the parent to the top and adds VALOR to each folder on the way, but not to
        // the folder itself. It ends at 0, which means no parent.
        for (int n = carpetas.value(Da(carpeta, "CARPETAS")); n; n = hay["CARPETAS"][n]["CARPETAS"])
            sumasCarpetas[n]["TOTAL"] += Da(carpeta, "VALOR");
    }
    for (VCRegistro const &sombra : Fichas("SOMBRAS"))
        hay["SOMBRAS"][Da(sombra, "MARCA")] = {};
    // Keys come sorted, so this demands one shadow for each line and none without a line.
    QCOMPARE(hay["SOMBRAS"].keys(), hay["LINEAS"].keys());
    // Without a model each table is compared with itself, which can't fail. The links were checked
    // above, and the totals and keys follow.
    for (char const *pszTabla : {"CLIENTES", "FISCALES", "OBRAS", "FASES", "LINEAS", "CARPETAS"})
        QCOMPARE(Difieren(Texto(hay[pszTabla]), Texto(pModelo ? pModelo->value(pszTabla) : hay[pszTabla])), QString());
    QCOMPARE(Difieren(Texto(totalesFases), Texto(sumasFases)), QString());
    QCOMPARE(Difieren(Texto(totalesObras), Texto(sumasObras)), QString());
    QCOMPARE(Difieren(Texto(totalesCarpetas), Texto(sumasCarpetas)), QString());
    QCOMPARE(Difieren(Texto(totalesClientes), Texto(sumasClientes)), QString());

    // The keys must be read before the rebuild. They are the ones that many single changes have
    // left behind, and a rebuild from the records must give the same.
    const QString szClaves = Claves();
    // Makes sure that there are keys at all, since two empty results would also be equal.
    QVERIFY(szClaves.count('\n') > hay["LINEAS"].size());
    for (char const *pszTabla : s_apszTablas)
        QVERIFY(Regenera(m_ana, pszTabla));
    QCOMPARE(Difieren(szClaves, Claves()), QString());
}

void tst_FichasAlAzar::codigoEnCamino_data()
{
    QTest::addColumn<bool>("regenera");
    QTest::newRow("a work is added") << false;
    QTest::newRow("a work is added after the index was rebuilt") << true;
}

// A work moves to another client and waits for its phase, which another user has locked. A work that is added to that client
// meanwhile gets another code.
void tst_FichasAlAzar::codigoEnCamino()
{
    QFETCH(bool, regenera);
    m_pServidor = std::make_unique<ServidorPrueba>();
    QVERIFY2(m_pServidor->Verbo({"deploy", "DATOS", m_cajas.path()}) == 0, qPrintable(m_pServidor->m_szErrores));
    QCOMPARE(m_pServidor->Verbo({"user", "ana"}), 0);
    QVERIFY(m_pServidor->Empieza());
    // A second session of the same user. Locks belong to the transaction, so luis has to wait for
    // m_ana all the same.
    ClienteCrudo luis;
    QVERIFY(m_ana.Entra(m_pServidor->GetUrl(), "ana") && luis.Entra(m_pServidor->GetUrl(), "ana"));
    int nMarca = 0;
    const auto anade = [&](char const *pszTabla, QMap<char const *, int> const &campos) {
        VCRegistro registro(Tabla(pszTabla));
        Pon(registro, "MARCA", ++nMarca);
        for (auto it = campos.cbegin(); it != campos.cend(); ++it)
            Pon(registro, it.key(), it.value());
        return m_ana.Alta(registro);
    };
    // The order counts, because the records are expected to get code 1, 2 and so on: two clients,
    // a work of the first one, and a phase of this work.
    QVERIFY(anade("CLIENTES", {}) && anade("CLIENTES", {}) && anade("OBRAS", {{"CLIENTES", 1}}) && anade("FASES", {{"CLIENTES", 1}, {"OBRAS", 1}}));
    QVERIFY(anade("LINEAS", {{"CLIENTES", 1}, {"OBRAS", 1}, {"FASES", 1}, {"CLIENTES1", 1}, {"IMPORTE", 200}}));

    VCRegistro fase(Tabla("FASES")), obra(Tabla("OBRAS"));
    const QString szTransaccion = m_ana.Inicia();
    // The lock on the phase stops the move halfway, because the pointers of the phase have to
    // change with the work.
    QVERIFY(m_ana.Bloquea(fase, 1, szTransaccion) && luis.Lee(obra, 1));
    Pon(obra, "CLIENTES", 2);
    std::atomic<bool> bMovida {false};
    // Modifica waits for the lock, so it needs an own thread. Otherwise this one could never
    // release it.
    std::thread mueve([&] { bMovida = luis.Modifica(obra); });
    // Gives the move time to reach the locked phase. It should have chosen its code in client 2 by
    // then.
    QThread::msleep(500);
    // Client 2 has no stored work yet, so the new one could get the code that the waiting move has
    // chosen. Rebuilding the index in between must not make the server forget that code.
    const bool bAnadida = (!regenera || Regenera(m_ana, "OBRAS")) && anade("OBRAS", {{"CLIENTES", 2}});
    m_ana.Aborta(szTransaccion);
    // Comes before the checks. QVERIFY returns when it fails, and destroying a thread that wasn't
    // joined would end the program.
    mueve.join();
    QVERIFY(bAnadida && bMovida);
    Compara(nullptr);
    QVERIFY(m_ana.Lee(fase, 1));
    QCOMPARE(Da(fase, "VECES"), 3);                      // changed by the new line, by its lower amount and by the move
    QCOMPARE(m_pServidor->Para(), 0);
}

void tst_FichasAlAzar::cuadra()
{
    QFETCH(quint32, semilla);
    m_pServidor = std::make_unique<ServidorPrueba>();
    m_pServidor->m_bGuardaAvisos = true;                 // keeps messages about the full disk out of the log
    QVERIFY2(m_pServidor->Verbo({"deploy", "DATOS", m_cajas.path()}) == 0, qPrintable(m_pServidor->m_szErrores));
    QCOMPARE(m_pServidor->Verbo({"user", "ana"}), 0);
    QVERIFY(m_pServidor->Empieza());
    // Estorba makes a copy only if there is none, so the one of an earlier round has to go.
    QDir(m_szCopia).removeRecursively();
    s_bFin = false;
    // These variables are static and survive a round. s_nMarcas isn't set back, because its
    // numbers only have to be different and grow.
    s_nHechos = 0;
    for (auto &nFichas : s_anFichas)
        nFichas = 0;
    std::vector<std::unique_ptr<Empleado>> empleados;
    for (quint32 i = 0; i < 4; i++) {
        ClienteCrudo cliente;
        QVERIFY(cliente.Entra(m_pServidor->GetUrl(), "ana"));
        // Seed 1 gives the users 10 to 13 and seed 2 gives 20 to 23, so neither users nor rounds
        // share a random sequence.
        empleados.push_back(std::make_unique<Empleado>(semilla * 10 + i, cliente));
    }
    empleados.front()->Prepara();
    std::vector<std::thread> hilos;
    // The threads keep references to the elements, so the vector must not change until they are
    // joined.
    for (auto &pEmpleado : empleados)
        hilos.emplace_back([&pEmpleado] { pEmpleado->Trabaja(); });
    Estorba(semilla);
    // Reached even if Estorba has failed, so the threads end before their users are destroyed.
    s_bFin = true;
    for (std::thread &hilo : hilos)
        hilo.join();
    QVERIFY(m_ana.Entra(m_pServidor->GetUrl(), "ana"));
    // The index is read before and after a kill. It must have the same records in the same order
    // when the server has recovered it from the disk.
    const QList<unsigned int> porCliente = PorCliente(m_ana);
    m_pServidor->Mata();
    QVERIFY(m_pServidor->Empieza());
    QVERIFY(!porCliente.isEmpty());
    QCOMPARE(PorCliente(m_ana), porCliente);

    QMap<int, Trabajo> trabajos;
    QMap<QString, int> rechazos;
    for (auto const &pEmpleado : empleados) {
        for (Trabajo const &trabajo : pEmpleado->m_trabajos)
            trabajos.insert(trabajo.nMarca, trabajo);
        for (auto it = pEmpleado->m_rechazos.cbegin(); it != pEmpleado->m_rechazos.cend(); ++it)
            rechazos[it.key()] += it.value();
    }
    Modelo modelo;
    int nHechos = 0;
    // The notes decide which transactions count. Their changes are applied one after another, and
    // what remains in trabajos afterwards has no note.
    for (VCRegistro const &nota : Fichas("DIARIO")) {
        const auto it = trabajos.find(Da(nota, "MARCA"));
        QVERIFY(it != trabajos.end());
        // A doubtful transaction may be there or not. If it is, its changes must be complete,
        // which Compara checks later.
        QVERIFY2(it->eFin != Trabajo::eDeshecho, "a transaction that was undone is there");
        Aplica(modelo, *it);
        trabajos.erase(it);
        nHechos++;
    }
    // Whatever is left has no note, so none of it may have been confirmed.
    for (Trabajo const &trabajo : qAsConst(trabajos))
        QVERIFY2(trabajo.eFin != Trabajo::eHecho, "a transaction that was committed is lost");
    qDebug() << nHechos << "of" << nHechos + trabajos.size() << rechazos;
    Compara(&modelo);
    if (QTest::currentTestFailed())
        return;

    // A copy that was made while the users worked.
    if (QFile::exists(m_szCopia)) {
        auto pCopia = std::make_unique<ServidorPrueba>();
        QCOMPARE(QProcess::execute("cp", {"-a", m_szCopia + "/.", pCopia->GetSenda("")}), 0);
        QVERIFY(pCopia->Empieza());
        // Compara works with m_pServidor and m_ana, so the copy takes their place and the session
        // is saved. The first server keeps running in pCopia until it is changed back.
        pCopia.swap(m_pServidor);
        ClienteCrudo ana = m_ana;
        QVERIFY(m_ana.Entra(m_pServidor->GetUrl(), "ana"));
        // The copy shows some moment during the work, for which there is no model. Totals, links
        // and keys must agree at any moment.
        Compara(nullptr);
        m_ana = ana;
        pCopia.swap(m_pServidor);
    }

    for (auto const &pEmpleado : empleados)
        pEmpleado->Sale();
    QVERIFY(m_ana.Sale());
    CreaOtraVersion();
    // The new version is installed while the server runs with the old data, which now has to be
    // converted.
    QVERIFY(GuardaCaja() && m_pServidor->Verbo({"deploy", "DATOS", m_cajas.path()}) == 0);
    // Logs in from another thread with a copy of m_ana, because this login may start the
    // conversion and is likely to be interrupted by the kill.
    std::thread primera([this, ana = m_ana]() mutable { ana.Entra(m_pServidor->GetUrl(), "ana"); });
    // The seed gives 0 to 270 ms: seed 4 waits 120. Different rounds thus kill the server at
    // different stages.
    QThread::msleep(semilla % 10 * 30);                  // the server may be converting the records now
    m_pServidor->Mata();
    primera.join();
    // After the kill the server must be able to start and finish the conversion, whatever state it
    // was left in.
    QVERIFY(m_pServidor->Empieza());
    QVERIFY(m_ana.Entra(m_pServidor->GetUrl(), "ana"));
    QCOMPARE(m_ana.nHistoria, m_pCaja->m_nHistoria);
    // The same model applies, because MARCA and the compared fields have kept their values
    // although their positions and lengths have changed.
    Compara(&modelo);
    QCOMPARE(m_pServidor->Para(), 0);
}

// Equal records are added one after another over a line that breaks again and again. Users add them, and a process on the
// server. If no reply comes, the request is repeated. Each record must be stored exactly once.
void tst_FichasAlAzar::iguales()
{
    QFETCH(quint32, semilla);
    const int nCadaUno = AlAzar::Veces(500);
    m_pServidor = std::make_unique<ServidorPrueba>();
    QVERIFY2(m_pServidor->Verbo({"deploy", "DATOS", m_cajas.path()}) == 0, qPrintable(m_pServidor->m_szErrores));
    QCOMPARE(m_pServidor->Verbo({"user", "ana"}), 0);
    QVERIFY(m_pServidor->Empieza());
    QVERIFY(m_ana.Entra(m_pServidor->GetUrl(), "ana"));
    LineaMala linea(m_pServidor->m_nPuerto);
    // Sets a first limit before the threads connect. The loop below then changes it all the time.
    linea.Corta(false, 3000, 1 << 30);                   // or the first connections would never break
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
    std::atomic<int> nTrabajan {4};
    std::vector<std::thread> hilos;
    for (int i = 0; i < 4; i++) {
        // i must be copied because the loop changes it. Each thread also has its own client, whose
        // address leads through the bad line, while m_ana keeps the direct one.
        hilos.emplace_back([&, i, lejos = m_ana]() mutable {
            lejos.szUrl = linea.GetUrl();
            VCRegistro apunte(Tabla("APUNTES"));
            for (int n = 0; n < nCadaUno;) {
                // The record is set up anew for each attempt, and its content is the same each
                // time. The server can't recognize a repeated request by the values of the record.
                apunte.Init(true);
                Pon(apunte, "VALOR", 1);
                // Odd threads add the record themselves, and even ones have the process do it. n
                // grows only on success, so a request without a reply is made again.
                n += i % 2 ? lejos.Alta(apunte) : lejos.Llama(47, {"0", "APUNTA", "0"}, {}, [](Socket &s) {
                    VCDato retorno;
                    char cTipo = 0;
                    // The reply has to be read to its end, also when its content isn't needed.
                    s.ReadResponse(retorno);
                    s.ReadResponse(&cTipo, 1, 5);
                });
            }
            nTrabajan--;
        });
    }
    std::mt19937 azar(semilla);
    // Chooses new limits about every millisecond, so that the line breaks at different places of
    // requests and replies until all threads are done.
    while (nTrabajan > 0) {
        linea.Corta(azar() % 2, int(azar() % 3000), 1 << 30);
        QThread::msleep(1);
    }
    for (std::thread &hilo : hilos)
        hilo.join();
    QMap<int, int> apuntes;                              // how many of each value
    for (VCRegistro const &apunte : Fichas("APUNTES"))
        apuntes[Da(apunte, "VALOR")]++;
    VCKrtlClientSocket::SocketEnvolventeOut(QUrl(m_ana.szUrl));
    // Both settings apply to the whole class of sockets and not to this test alone, so they are
    // set back.
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = false;
    qDebug() << linea.nCortes << "breaks," << apuntes;
    // Without a single break the count below would prove nothing.
    QVERIFY(linea.nCortes > 0);
    // Two threads add each value. With 500 records for each thread there must be 1000 of either
    // value: fewer means that a confirmed record was lost, more that a repeated request was stored
    // twice.
    QCOMPARE(apuntes, (QMap<int, int> {{1, 2 * nCadaUno}, {2, 2 * nCadaUno}}));
    QCOMPARE(m_pServidor->Para(), 0);
}

QTEST_GUILESS_MAIN(tst_FichasAlAzar)
#include "tst_fichasalazar.moc"
