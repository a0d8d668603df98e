// Developers make random changes to the tables of three boxes, two of which inherit the third. Meanwhile users change
// records on the developers' server and on a customer's. After each new version all stored values are read and compared
// with a model. A process names plural links, and must still lead to the same ones after each change.
#include "azar.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "editviews/base/edicion.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "entornoabierto.h"
#include "ficheros.h"
#include "frame/vchistorial.h"
#include "model/vcmapobjdetabla.h"
#include "platform/server/clientecrudo.h"
#include "project/objetosproyecto.h"
#include "protocol/cargaskrtl.h"
#include <QRandomGenerator>
#include <QScopeGuard>
#include <QUndoStack>
#include <thread>

using T = EMITipoMapObjeto;

// Model of a table. Numbers identify tables and fields, as their identifiers change. Below 0: not saved yet.
struct ModeloTabla {
    // The number stays the same when the table is renamed or moved. 0 is what a lookup of an
    // unknown table gives, so no real table has it.
    int nTabla = 0;
    // Number by identifier. The key field ID isn't listed, as each table has one.
    QMap<QString, int> campos;
    QMap<QString, int> indices;                                      // indexes over links; each creates a plural link
};
using Estructura = QMap<QPair<QString, QString>, ModeloTabla>;       // by box and identifier
using Ficha = QMap<int, QString>;                                    // values by field number

// The order counts. The position plus one is the instance number that Entra opens and De looks up,
// and the first box is the one that the others inherit.
static constexpr char const *apszCajas[] = {"base.kcd", "dos.kcd", "uno.kcd"};   // boxes of the instances 1 to 3
static constexpr char const *pszAplicacion = "ver.kca";
// The first call of AnotaGuardado gives this number to CLIENTESB: it numbers the boxes in the
// order above and the tables of a box by identifier, starting with 1.
static constexpr int nMaestra = 1;                                   // table that all links refer to; stays in its box

// One user's session with one box. The box is the client's own copy as the server sent it, so
// records are read with the structure that is really being served.
struct Cliente : ClienteCrudo {
    VCMapCajaDatos caja;
    bool Abre(int nInstancia)
    {
        // Needs a connection made by Conecta. The reads follow the order of the answer: the
        // instance, the box, and one byte more. The instance number goes as hexadecimal text.
        return Llama(3, {QString::number(nInstancia, 16), "0", "0"}, {}, [&](Socket &s) {
            VCInstanciaDatos instancia;
            char cSigue = 0;
            s.ReadResponse(instancia);
            s.ReadResponse(caja);
            s.ReadResponse(&cSigue, 1, 5);
        });
    }
};

struct ServidorConDatos {
    // Not owned. It points to the server of the environment or to a local of the test, so the
    // sessions must end before those go.
    ServidorPrueba *pServidor;
    // The version that this server has deployed. It can be older than m_guardada, as saving
    // doesn't change it; Toma does.
    Estructura servida;
    QMap<int, QMap<unsigned int, Ficha>> fichas;                     // by table number and record number
    // One session per box, in the order of apszCajas. Empty while the users are logged out.
    std::vector<std::unique_ptr<Cliente>> clientes;
};

// Each gesture changes the boxes and the model m_ahora in the same way. Saving turns the model
// into m_guardada and gives final numbers to what is new; opening a server takes m_guardada as its
// expected structure, compares the stored records and lets users change some. Numbers join it all:
// a value belongs to the number of its field, so it must survive renaming, moving and undoing.
// After each step of the project's undo stack AnotaPaso must store the model, or undoing wouldn't
// find the state to return to.
class tst_EntornoTablasAlAzar : public QObject
{
    Q_OBJECT
    std::unique_ptr<EntornoAbierto> e;
    // Seeded once per round, so a seed gives the same choices again. An added or removed call
    // changes the choices that follow it.
    QRandomGenerator m_azar;
    // Log of what was done, shown when a check fails.
    QStringList m_gestos;
    // The structure as it is now in the boxes, and as it was last saved.
    Estructura m_ahora, m_guardada;
    QMap<int, Estructura> m_porPaso;                                 // m_ahora at each index of the project's undo stack
    QMap<int, int> m_numeros;                                        // final numbers of tables and fields that were new
    QList<int> m_nombrados;                                          // for each line of the process: index of the link that it names
    QMap<int, int> m_campos;                                         // by index: number of the link field in it
    // m_nNuevos counts down for provisional numbers and m_nNumero up for final ones, so the two
    // can't meet. m_nValor counts up and makes values, captions and index numbers unique.
    int m_nNuevos = 0, m_nNumero = 0, m_nValor = 0;

    // From 0 to n - 1, so n must be above 0 and "!Hasta(5)" is true one time in five.
    int Hasta(int n) { return int(m_azar.bounded(quint32(n))); }
    // Returns a copy of a random element. The list must not be empty.
    template <typename Lista> auto Uno(Lista const &lista) { return lista[Hasta(int(std::size(lista)))]; }
    // Gives the last 900 characters of the log, as the latest gestures explain a failure best.
    QByteArray Historia(QString const &szFallo = QString()) const { return (szFallo + "\n" + m_gestos.join("; ").right(900)).toUtf8(); }
    static VCMapCaja *Caja(QString const &szCaja) { return GetEstibador()->GetCaja(szCaja); }
    static VCMapObjeto *Tabla(QPair<QString, QString> const &clave) { return Caja(clave.first)->GetObjeto(T::Tabla, VCIdentificadorPrimario(clave.second)); }
    VCMapObjeto *Maestra() const
    {
        // Finds the table by its number, as its identifier changes. It works once the first
        // AnotaGuardado has given that number, and relies on CambiaTabla never deleting or cutting
        // this table.
        return Tabla(std::find_if(m_ahora.begin(), m_ahora.end(), [](auto const &tabla) { return tabla.nTabla == nMaestra; }).key());
    }
    QUndoStack *Pila() const { return e->Ventana().GetHistorial().GetPilaProyecto(); }

    // --- the boxes

    VCMapObjeto *CreaTabla(VCMapCaja *pCaja, QString const &szID) const
    {
        // Each table starts with the key ID and its index, a text field T1 and a number field N1.
        // Links are added later by the random changes.
        VCMapObjeto *pTabla = pCaja->NewObjeto(T::Tabla);
        pTabla->SetIdentificador(VCIdentificadorPrimario(szID), true);
        SetTipoTabla(pTabla, EMITipoTabla::Maestro);
        CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
        CrearIndiceCodigo(pTabla);
        CreaCampo(pTabla, "T1");
        CreaCampo(pTabla, "N1");
        return pTabla;
    }
    // The first letter of the identifier gives the type: T text, N number, L link. So a new field with
    // an old identifier can hold the old values.
    VCMapObjeto *CreaCampo(VCMapObjeto *pTabla, QString const &szID) const
    {
        if (szID.startsWith('L')) {
            // Links always go to the master table, so that is where the plural links appear.
            VCMapObjeto *pCampo = CrearCampoPuntero(pTabla, Maestra(), -1);
            pCampo->SetIdentificador(VCIdentificadorPrimario(szID), true);
            return pCampo;
        }
        const bool bTexto = szID.startsWith('T');
        VCMapObjeto *pCampo = CrearCampo(pTabla, bTexto ? EMITipoCampo::AlfaLatin1 : EMITipoCampo::Numerico, szID);
        SetLongitudCampo(pCampo, bTexto ? 12 : 4);
        return pCampo;
    }
    ModeloTabla ModeloDe(VCMapObjeto const *pTabla)
    {
        // Gives provisional numbers to the table and its fields, as for something new. The first
        // table made gets -1 and its fields T1 and N1 get -2 and -3. A copied table also passes
        // here: it must not share numbers with its source, as it has none of its records.
        ModeloTabla modelo {--m_nNuevos, {}, {}};
        for (VCMapObjeto const *pCampo : *pTabla->GetSublista(T::Campo)) {
            if (pCampo->GetIdentificador().GetBytes() != "ID")
                modelo.campos.insert(pCampo->GetIdentificador().GetTexto(), --m_nNuevos);
        }
        for (VCMapObjeto const *pIndice : *pTabla->GetSublista(T::Indice)) {
            if (pIndice->GetIdentificador().GetBytes() == "ID")
                continue;
            // The index and the field of its first part are noted under the same number. A copied
            // table can bring such indexes; the one over ID creates no plural link.
            modelo.indices.insert(pIndice->GetIdentificador().GetTexto(), ++m_nValor);
            m_campos.insert(m_nValor, modelo.campos.value(GetCampoParte(GetParteIndice(pIndice, 0)).GetTexto()));
        }
        return modelo;
    }
    bool Prepara(QString const &szCarpeta)
    {
        // Writes the boxes as files, ready to be deployed, and fills m_ahora with the same tables.
        // False if a file can't be written.
        for (char const *pszCaja : apszCajas) {
            VCMapCajaDatos caja;
            caja.m_bBloqueada = true;
            caja.m_szID = caja.m_bankDir.m_szNombre = pszCaja;
            caja.m_szNombre = caja.m_szAlias = caja.m_szID.section('.', 0, 0).toUpper();
            caja.m_nHistoria = 1;
            if (caja.m_szID != apszCajas[0])
                caja.m_aIDCajasHeredadas = QStringList {apszCajas[0]};
            caja.m_aNombresCajasHeredadas = caja.m_aVersionesCajasHeredadas = caja.m_aIDCajasHeredadas;
            // The letter of the box keeps the names apart: CLIENTESB and ORDENESB in base.kcd,
            // CLIENTESD in dos.kcd and CLIENTESU in uno.kcd.
            for (QString szTabla : {"CLIENTES", "ORDENES"})
                m_ahora.insert({caja.m_szID, szTabla + caja.m_szAlias.left(1)}, ModeloDe(CreaTabla(&caja, szTabla + caja.m_szAlias.left(1))));
            if (!EscribeFichero(szCarpeta + '/' + pszCaja, ImagenKrtl(caja)))
                return false;
        }
        VCMapCajaAplicacion caja;
        caja.m_bBloqueada = true;
        caja.m_szID = caja.m_bankDir.m_szNombre = pszAplicacion;
        caja.m_szNombre = caja.m_szAlias = "VER";
        caja.m_nHistoria = 1;
        // The application inherits the three data boxes, so its process can use tables and links
        // of them.
        for (char const *pszCaja : apszCajas)
            caja.m_aIDCajasHeredadas.append(pszCaja);
        caja.m_aNombresCajasHeredadas = caja.m_aVersionesCajasHeredadas = caja.m_aIDCajasHeredadas;
        VCMapObjeto *pProceso = caja.NewObjeto(T::Proceso);
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
        VCIdentificadorRef maestra;
        // An identifier with its box is written as box@table. The process works on a record of the
        // master table, whose plural links it names.
        maestra.SetID(QString(apszCajas[0]) + "@CLIENTESB");
        static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(maestra);
        // The process must start without lines, because line n has to match element n of
        // m_nombrados.
        pProceso->DeleteAllObjetos();
        return EscribeFichero(szCarpeta + '/' + pszAplicacion, ImagenKrtl(caja));
    }

    // --- plural links

    static VCMapObjeto *Proceso() { return Caja(pszAplicacion)->GetSubcaja(T::Proceso)->first(); }
    // Returns the number of the index that creates this plural link; 0 if pEnlace is null,
    // -1 if the model has no such index.
    int GetIndice(VCMapObjeto const *pEnlace) const
    {
        // Looks up the table and the index that the link itself names. That ties the link to a
        // number in the model which stays the same when they are renamed.
        QString szCaja;
        VCIdentificadorPrimario idTabla;
        if (!pEnlace)
            return 0;
        GetIDTablaHistorico(pEnlace).Partir(szCaja, idTabla);
        return m_ahora.value({szCaja, idTabla.GetTexto()}).indices.value(GetIndiceHistorico(pEnlace).GetTexto(), -1);
    }
    QMap<int, QString> GetEnlaces() const
    {
        // Identifiers of the master table's plural links by index number. Links that the model
        // doesn't know share the key -1. Without links there is no list, and the result is empty.
        QMap<int, QString> enlaces;
        if (auto const *pEnlaces = Maestra()->GetSubcaja(T::Historico)) {
            for (VCMapObjeto const *pEnlace : *pEnlaces)
                enlaces.insert(GetIndice(pEnlace), pEnlace->GetIdentificador().GetTexto());
        }
        return enlaces;
    }
    void NombraEnlaces()
    {
        // Lets the pending update of plural links finish, so that new ones are seen.
        e->Calma();
        const QMap<int, QString> enlaces = GetEnlaces();
        for (auto enlace = enlaces.cbegin(); enlace != enlaces.cend(); ++enlace) {
            if (m_nombrados.contains(enlace.key()))
                continue;
            // The new line goes to the end of the process and its index to the end of m_nombrados,
            // which keeps the two in step.
            VCMapObjeto *pLinea = Proceso()->NewObjeto(T::Instruccion);
            SetComandoInstruccion(pLinea, EMIComandoInstruccion::CargarHistorico);
            SetParamInstruccion(pLinea, 1, *enlace);
            m_nombrados.append(enlace.key());
        }
    }
    // Compares the plural links with those that the process names. If a link no longer exists, its name must be free or
    // belong to a link over the same field. Returns the first difference; null if there is none.
    QString ComparaEnlaces() const
    {
        e->Calma();
        const QMap<int, QString> enlaces = GetEnlaces();
        // Builds the plural links again. If this changes anything, the environment hadn't updated
        // them by itself after the last change.
        RenuevaHistoricos();
        if (GetEnlaces() != enlaces)
            return "Plural links are late";
        for (int n = 0; n < m_nombrados.size(); n++) {
            // The name is read from the line, since the environment must change it there when a
            // link gets another name.
            const QString szNombre = GetParamInstruccion(Proceso()->GetSublista(T::Instruccion)->at(n), 1);
            const int nLleva = GetIndice(Maestra()->GetObjeto(T::Historico, VCIdentificadorPrimario(szNombre)));
            // The field may have been noted with a provisional number and saved since. If m_campos
            // gives -5 and m_numeros turns -5 into 12, it's compared as 12.
            const auto campo = [this](int nIndice) { return m_numeros.value(m_campos.value(nIndice), m_campos.value(nIndice)); };
            // While the link exists, its line must lead to that same index. Once it's gone, the
            // name must lead nowhere, or to another link over the same field.
            if (enlaces.contains(m_nombrados.at(n)) ? nLleva != m_nombrados.at(n) : nLleva != 0 && campo(nLleva) != campo(m_nombrados.at(n)))
                return QString("%1 leads over index %2 in place of %3, which is %4").arg(szNombre).arg(nLleva).arg(m_nombrados.at(n))
                    .arg(enlaces.value(m_nombrados.at(n), "gone"));
        }
        return QString();
    }
    // True: a plural link of another box has the same name as one of this table.
    bool ComparteNombre(ModeloTabla const &tabla) const
    {
        const QMap<int, QString> enlaces = GetEnlaces();
        return std::any_of(tabla.indices.begin(), tabla.indices.end(), [&](int nIndice) {
            return GetHistoricosDesplazados(Maestra(), VCIdentificadorPrimario(enlaces.value(nIndice))).size() > 1;
        });
    }
    // Creates, renames, deletes, or cuts and pastes an index, mostly in a table that has one.
    void CambiaIndice(QPair<QString, QString> clave)
    {
        // The given table comes first and those with an index are added. With three other tables
        // that have one, the given table is chosen one time in four.
        QList<QPair<QString, QString>> claves {clave};
        for (auto it = m_ahora.cbegin(); it != m_ahora.cend(); ++it) {
            if (!it->indices.isEmpty())
                claves.append(it.key());
        }
        clave = Uno(claves);
        VCMapObjeto *pTabla = Tabla(clave);
        QStringList aszEnlaces = QStringList(m_ahora.value(clave).campos.keys()).filter("L");
        // An index needs a link field. If there is none, one is created as an undo step of its
        // own, hence the AnotaPaso.
        if (aszEnlaces.isEmpty()) {
            aszEnlaces << NuevoCampo(pTabla, m_ahora[clave], {"L"});
            AnotaPaso();
        }
        // Taken after AnotaPaso, which stores a shared copy of m_ahora. Writing through an older
        // reference could change that stored step too.
        ModeloTabla &modelo = m_ahora[clave];
        // The first letter varies, so a new index may sort before or after those that exist.
        const QString szNuevo = Uno(std::array {"A", "M", "Z"}) + QString::number(++m_nValor);
        const QString szIndice = modelo.indices.isEmpty() ? QString() : Uno(modelo.indices.keys());
        VCMapObjeto *pIndice = pTabla->GetObjeto(T::Indice, VCIdentificadorPrimario(szIndice));
        // 0 and 1 create, 2 and 3 rename, 4 deletes, and 5 deletes and pastes. Without an index it
        // can only create.
        const int nGesto = pIndice ? Hasta(6) : 0;
        m_gestos << "index " + clave.second + '.' + szIndice;
        if (nGesto < 2) {
            T eTipo = T::Indice;
            // These changes are made without an editor, so the notices before and after each one
            // have to be sent from here.
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pTabla, &eTipo);
            pIndice = CrearIndice(pTabla, EMITipoIndice::AceptaRepetidas);
            pIndice->SetIdentificadorOnly(VCIdentificadorPrimario(szNuevo), false);
            const QString szCampo = Uno(aszEnlaces);
            CrearParteIndiceCampoCompleto(pIndice, pTabla->GetObjeto(T::Campo, VCIdentificadorPrimario(szCampo)));
            m_campos.insert(m_nValor, modelo.campos.value(szCampo));
            VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, pIndice);
            modelo.indices.insert(szNuevo, m_nValor);
            m_gestos << "new " + szNuevo;
        } else if (nGesto < 4) {
            CambiaIdentificador(nullptr, pIndice, VCIdentificadorPrimario(szNuevo));
            // The number moves to the new name unchanged: the link is still the same one.
            modelo.indices.insert(szNuevo, modelo.indices.take(szIndice));
            m_gestos << "-> " + szNuevo;
        } else {
            // Copied before the deletion, since pIndice can't be used after it. For the same
            // reason the last notice names the table.
            GetPortaPapeles()->CopiarFrom({pIndice}, {}, nullptr);
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesEliminar, pIndice);
            pTabla->DeleteObjeto(pIndice);
            VCView::NotificaUpdate(nullptr, VCView::eHintEliminado, pTabla);
            const int nIndice = modelo.indices.take(szIndice);
            m_gestos << "delete";
            if (nGesto == 5) {
                // Cut and paste are two undo steps, so the state between them is stored too. Calma
                // then lets the plural link disappear before it comes back.
                AnotaPaso();
                e->Calma();
                T eTipo = T::Indice;
                QList<VCMapObjeto *> pegados;
                VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pTabla, &eTipo);
                GetPortaPapeles()->PegarTo(pTabla, -1, &pegados, nullptr, nullptr, false);
                VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, pegados.value(0));
                // Goes through m_ahora again and not through modelo, as AnotaPaso has just shared
                // the map. The pasted index keeps its number, so its link must be the one that the
                // process named.
                m_ahora[clave].indices.insert(szIndice, nIndice);
                m_gestos << "paste";
            }
        }
    }

    // --- what saving and deploying must do

    // Returns the final number of a table or field. If it is new, but has the identifier of one that was deleted
    // since the last save, it continues that one.
    static int Numera(int n, QString const &szID, QMap<QString, int> const &antes, QList<int> const &vivos, QMap<int, int> &numeros, int &nNumero)
    {
        // Numbers from 0 up are final already, so saving again changes nothing.
        if (n >= 0)
            return n;
        const int nAntes = antes.value(szID, -1);
        // Suppose T1 with number 3 was deleted and a new T1 has -9: it gets 3 and with it the old
        // values. If the old T1 was only renamed, 3 is still in use and the new field gets the
        // next free number. The result is noted for the stored undo steps.
        return numeros[n] = nAntes > 0 && !vivos.contains(nAntes) ? nAntes : ++nNumero;
    }
    void AnotaGuardado()
    {
        // Call it after each save. It takes the boxes without unsaved changes into m_guardada and
        // gives final numbers to what they hold.
        for (char const *pszCaja : apszCajas) {
            // This box wasn't saved, so its last saved state still counts and its new objects stay
            // provisional.
            if (Caja(pszCaja)->IsModified())
                continue;
            QMap<QString, int> tablas;
            QMap<int, QMap<QString, int>> campos;
            // Takes the previous version of the box out of m_guardada, and keeps its numbers by
            // identifier for Numera.
            for (auto it = m_guardada.begin(); it != m_guardada.end();) {
                if (it.key().first == pszCaja) {
                    tablas.insert(it.key().second, it->nTabla);
                    campos.insert(it->nTabla, it->campos);
                    it = m_guardada.erase(it);
                } else {
                    ++it;
                }
            }
            QList<int> vivas;
            // Gathers the tables of the three boxes. A table that was moved to another box still
            // lives, so a new one with its old name must not continue it.
            for (ModeloTabla const &tabla : qAsConst(m_ahora))
                vivas.append(tabla.nTabla);
            for (auto it = m_ahora.begin(); it != m_ahora.end(); ++it) {
                if (it.key().first != pszCaja)
                    continue;
                // The table goes first: its final number says in which old table the fields are
                // looked up.
                it->nTabla = Numera(it->nTabla, it.key().second, tablas, vivas, m_numeros, m_nNumero);
                // Copied before the loop, which changes the numbers of the fields one by one.
                const QList<int> vivos = it->campos.values();
                for (auto campo = it->campos.begin(); campo != it->campos.end(); ++campo)
                    *campo = Numera(*campo, campo.key(), campos.value(it->nTabla), vivos, m_numeros, m_nNumero);
                m_guardada.insert(it.key(), *it);
            }
        }
        // The current step gets the final numbers at once. Older and later steps get them from
        // ConNumeros when they are reached.
        m_porPaso[Pila()->index()] = m_ahora;
    }
    void ConNumeros(Estructura &estructura) const
    {
        // A step stored before a save still has provisional numbers. Those saved since then are
        // replaced, and the others stay as they are.
        for (ModeloTabla &tabla : estructura) {
            tabla.nTabla = m_numeros.value(tabla.nTabla, tabla.nTabla);
            for (int &nCampo : tabla.campos)
                nCampo = m_numeros.value(nCampo, nCampo);
        }
    }
    // Applies a new version to the expected records. Values of deleted fields are lost. Records of a
    // deleted table are kept, in case it returns.
    static void Toma(ServidorConDatos &datos, Estructura const &nueva)
    {
        datos.servida = nueva;
        for (ModeloTabla const &tabla : nueva) {
            for (Ficha &ficha : datos.fichas[tabla.nTabla]) {
                // keys() returns a list of its own, so the loop may remove values from the record.
                for (int nCampo : ficha.keys()) {
                    // The value is dropped for good: if a field with this name comes in a later
                    // version, it starts empty.
                    if (!tabla.campos.values().contains(nCampo))
                        ficha.remove(nCampo);
                }
            }
        }
    }

    // --- users

    bool Entra(ServidorConDatos &datos)
    {
        // One session per box, added in the order of the instances because De relies on it. On the
        // first failure it returns false.
        for (int n = 1; n <= int(std::size(apszCajas)); n++) {
            auto pCliente = std::make_unique<Cliente>();
            if (!pCliente->Conecta(datos.pServidor->GetUrl(), "ana") || !pCliente->Abre(n))
                return false;
            datos.clientes.push_back(std::move(pCliente));
        }
        return true;
    }
    static void Salen(ServidorConDatos &datos)
    {
        for (auto const &pCliente : datos.clientes)
            pCliente->Sale();
        datos.clientes.clear();
    }
    static Cliente &De(ServidorConDatos const &datos, QString const &szCaja)
    {
        // The position of the box in apszCajas is also that of its client. Entra must have
        // succeeded before.
        return *datos.clientes.at(size_t(std::find(std::begin(apszCajas), std::end(apszCajas), szCaja) - std::begin(apszCajas)));
    }
    static Ficha Valores(VCRegistro const &registro, ModeloTabla const &tabla)
    {
        Ficha ficha;
        for (auto campo = tabla.campos.cbegin(); campo != tabla.campos.cend(); ++campo) {
            const int nCampo = VCFormatoTabla::De(registro.GetMapTabla()).GetNumeroCampo(VCIdentificadorPrimario(campo.key()));
            // Stays in place if the served table lacks the field, so that the comparison fails and
            // shows it.
            QString szValor = "?";
            if (nCampo >= 0)
                registro.GetCampo(nCampo, szValor);
            // Empty and 0 are left out and count as the same. So a field that was just added
            // agrees with a record of the model that has no value for it.
            if (!szValor.isEmpty() && szValor != "0")
                ficha.insert(*campo, szValor);
        }
        return ficha;
    }
    // Returns the first difference between the stored and the expected records; null if there is none.
    QString Compara(ServidorConDatos const &datos)
    {
        for (auto it = datos.servida.cbegin(); it != datos.servida.cend(); ++it) {
            // The table is looked up in the box that the client received, which also proves that
            // the server serves the new version.
            Cliente &cliente = De(datos, it.key().first);
            VCMapObjeto const *pTabla = cliente.caja.GetObjeto(T::Tabla, VCIdentificadorPrimario(it.key().second));
            const QString szTabla = it.key().first + '/' + it.key().second;
            if (!pTabla)
                return szTabla + " is missing";
            // Found by number, so a renamed or moved table must still have its old records.
            const QMap<unsigned int, Ficha> esperadas = datos.fichas.value(it->nTabla);
            VCRegistro registro(pTabla);
            QList<unsigned int> numeros = cliente.Todas(registro);
            // The keys of a QMap are in ascending order, so the list must be sorted to compare
            // with them.
            std::sort(numeros.begin(), numeros.end());
            if (numeros != esperadas.keys())
                return QString("%1 has %2 records of %3").arg(szTabla).arg(numeros.size()).arg(esperadas.size());
            for (unsigned int nFicha : numeros) {
                // A record that can't be read counts as empty, and then differs wherever a value
                // is expected.
                const Ficha leida = cliente.Lee(registro, nFicha) ? Valores(registro, *it) : Ficha();
                for (auto campo = it->campos.cbegin(); campo != it->campos.cend(); ++campo) {
                    if (leida.value(*campo) != esperadas[nFicha].value(*campo))
                        return QString("%1.%2 of record %3 is '%4', not '%5'")
                            .arg(szTabla, campo.key()).arg(nFicha).arg(leida.value(*campo), esperadas[nFicha].value(*campo));
                }
            }
        }
        return QString();
    }
    // True: the table refers to itself, as a copy of the first table may. Its records
    // can't be deleted while others refer to them.
    static bool SeEnlaza(VCMapObjeto const *pTabla)
    {
        auto const &campos = *pTabla->GetSublista(T::Campo);
        return std::any_of(campos.begin(), campos.end(), [pTabla](auto *pCampo) { return GetIDTablaEnlazada(pCampo) == pTabla->GetFullID(); });
    }
    void Trabajan(ServidorConDatos &datos, int nVeces)
    {
        for (int n = 0; n < nVeces && !datos.servida.isEmpty(); n++) {
            const auto clave = Uno(datos.servida.keys());
            const ModeloTabla tabla = datos.servida.value(clave);
            Cliente &cliente = De(datos, clave.first);
            VCRegistro registro(cliente.caja.GetObjeto(T::Tabla, VCIdentificadorPrimario(clave.second)));
            // A reference, so what the users do below goes straight into the expected records.
            auto &fichas = datos.fichas[tabla.nTabla];
            // 0 means a new record, which is the case half of the time and whenever the table has
            // none.
            const unsigned int nFicha = fichas.isEmpty() || Hasta(2) ? 0 : Uno(fichas.keys());
            // One time in four an existing record is deleted, but not in the master table, as
            // links may refer to it.
            if (nFicha != 0 && tabla.nTabla != nMaestra && !Hasta(4) && !SeEnlaza(registro.GetMapTabla())) {
                QVERIFY2(cliente.Lee(registro, nFicha) && cliente.Borra(registro), Historia(QString::number(cliente.nError)));
                fichas.remove(nFicha);
                continue;
            }
            // The record is read before it's changed, so the fields that are skipped below keep
            // their values.
            QVERIFY(nFicha == 0 || cliente.Lee(registro, nFicha));
            for (QString const &szCampo : tabla.campos.keys()) {
                const int nCampo = VCFormatoTabla::De(registro.GetMapTabla()).GetNumeroCampo(VCIdentificadorPrimario(szCampo));
                // A change leaves about half of the fields alone; a new record gets them all.
                if (nFicha != 0 && Hasta(2))
                    continue;
                const QList<unsigned int> maestras = datos.fichas.value(nMaestra).keys();
                if (!szCampo.startsWith('L'))
                    registro.SetCampo(nCampo, QString(szCampo.startsWith('T') ? "v%1" : "%1").arg(++m_nValor));
                else if (!maestras.isEmpty())
                    registro.SetCampo(nCampo, QString::number(Uno(maestras)));
            }
            QVERIFY2(nFicha == 0 ? cliente.Alta(registro) : cliente.Modifica(registro), QByteArray::number(cliente.nError));
            // The expected values are taken from the record that was just saved, under the number
            // in m_nDir.
            fichas[registro.m_nDir] = Valores(registro, tabla);
        }
    }
    // Users log in again. The first one makes the server deploy the saved version. One
    // time in five the server is killed meanwhile.
    void Abren(ServidorConDatos &datos, Estructura const &nueva, QString const &szServidor)
    {
        // Old sessions end first, so that the new ones get the new version.
        Salen(datos);
        m_gestos << szServidor;
        if (!Hasta(5)) {
            m_gestos << "killed";
            // Waits up to 59 ms before it kills, to hit the deployment at different moments. The
            // thread works with its own copies of the process number and the time.
            std::thread asesino([nPid = datos.pServidor->GetPid(), nEspera = Hasta(60)] {
                QThread::msleep(ulong(nEspera));
                ::kill(pid_t(nPid), SIGKILL);
            });
            Cliente cliente;
            // The server may die during this login, so its failure is no error here. What counts
            // is the state after the restart.
            if (cliente.Conecta(datos.pServidor->GetUrl(), "ana"))
                cliente.Abre(1);
            // Waits for the thread before the restart, so the signal is sent while the old process
            // is still the target.
            asesino.join();
            datos.pServidor->Mata();
            QVERIFY(datos.pServidor->Empieza());
            cliente.Sale();                                          // the session still exists after the restart
        }
        QVERIFY2(Entra(datos), Historia());
        // The model changes before the comparison: values of deleted fields must already be gone
        // from it.
        Toma(datos, nueva);
        const QString szFallo = Compara(datos);
        QVERIFY2(szFallo.isNull(), Historia(szFallo + "\n" + datos.pServidor->LeeAvisos().right(300)));
        // Twelve more changes by users give the next version fresh data to keep.
        Trabajan(datos, 12);
    }

    // --- developers

    QString Libre(VCContenedorMapObjetos const *pEn, T eTipo, QStringList const &aszRaices)
    {
        for (;;) {
            // Each root gives six names, 0 to 5. With so few, names of deleted or renamed objects
            // come back often, which is the case that Numera describes.
            const QString szID = Uno(aszRaices) + QString::number(Hasta(6));
            if (!pEn->GetObjeto(eTipo, VCIdentificadorPrimario(szID)))
                return szID;
        }
    }
    QString NuevoCampo(VCMapObjeto *pTabla, ModeloTabla &modelo, QStringList const &aszRaices)
    {
        // Enters the field in the model passed in, but stores no step: the caller must call
        // AnotaPaso.
        T eTipo = T::Campo;
        const QString szID = Libre(pTabla, T::Campo, aszRaices);
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pTabla, &eTipo);
        VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, CreaCampo(pTabla, szID));
        modelo.campos.insert(szID, --m_nNuevos);
        m_gestos << "new ." + szID;
        return szID;
    }
    void CambiaCampo(QPair<QString, QString> const &clave)
    {
        VCMapObjeto *pTabla = Tabla(clave);
        // Works on a copy, which the guard writes back on each way out of the function. The
        // pasting case below depends on that.
        ModeloTabla modelo = m_ahora.value(clave);
        const auto alSalir = qScopeGuard([&] { m_ahora[clave] = modelo; });
        const QString szCampo = modelo.campos.isEmpty() ? QString() : Uno(modelo.campos.keys());
        VCMapObjeto *pCampo = pTabla->GetObjeto(T::Campo, VCIdentificadorPrimario(szCampo));
        // A table without fields besides ID can only get a new one.
        switch (pCampo ? Hasta(9) : 0) {
        case 0: case 1: NuevoCampo(pTabla, modelo, {"T", "N", "L"}); break;
        case 2: case 3: {
            // The first letter is kept, since it stands for the type that the field goes on
            // having.
            const QString szID = Libre(pTabla, T::Campo, {szCampo.left(1)});
            CambiaIdentificador(nullptr, pCampo, VCIdentificadorPrimario(szID));
            // The number goes along with the new name, so the values must too.
            modelo.campos.insert(szID, modelo.campos.take(szCampo));
            m_gestos << "." + szCampo + "->" + szID;
            break;
        }
        case 4:
            CambiaNombre(nullptr, pCampo, "Nombre " + QString::number(++m_nValor));
            m_gestos << "." + szCampo + " caption";
            break;
        case 5:
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesEliminar, pCampo);
            pTabla->DeleteObjeto(pCampo);
            VCView::NotificaUpdate(nullptr, VCView::eHintEliminado, pTabla);
            modelo.campos.remove(szCampo);
            m_gestos << "delete ." + szCampo;
            break;
        case 6: {
            // For a link, the key ID of the master table is widened.
            if (szCampo.startsWith('L'))                             // links are as long as the key that they refer to
                pCampo = Maestra()->GetObjeto(T::Campo, VCIdentificadorPrimario("ID"));
            int nFila = FilaCampo::Longitud, nComun = -1;
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesModificar, pCampo, &nFila, &nComun);
            // One place more each time, up to 60 for texts and 8 for numbers and keys.
            SetLongitudCampo(pCampo, qMin(GetLongitudCampo(pCampo) + 1, szCampo.startsWith('T') ? 60 : 8));
            VCView::NotificaUpdate(nullptr, VCView::eHintModificado, pCampo, &nFila, &nComun);
            m_gestos << "wider ." + szCampo;
            break;
        }
        case 7:
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesOrdenFisico, pTabla);
            pTabla->MoverObjeto(pCampo, Hasta(NumeroCampos(pTabla)));
            VCView::NotificaUpdate(nullptr, VCView::eHintOrdenFisico, pTabla);
            m_gestos << "order ." + szCampo;
            break;
        default: {                                                   // cuts and pastes the field, which moves it to the end
            GetPortaPapeles()->CopiarFrom({pCampo}, {}, nullptr);
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesEliminar, pCampo);
            pTabla->DeleteObjeto(pCampo);
            VCView::NotificaUpdate(nullptr, VCView::eHintEliminado, pTabla);
            // The field leaves m_ahora only for the step between cut and paste. The local copy
            // still has it with its number, and the guard puts that back, so the values must
            // survive.
            m_ahora[clave].campos.remove(szCampo);
            AnotaPaso();
            T eTipo = T::Campo;
            QList<VCMapObjeto *> pegados;
            VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pTabla, &eTipo);
            GetPortaPapeles()->PegarTo(pTabla, -1, &pegados, nullptr, nullptr, false);
            VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, pegados.value(0));
            m_gestos << "cut and paste ." + szCampo;
        }
        }
    }
    // Call it after each undo step. It replaces what an undone branch may have left at this index.
    void AnotaPaso() { m_porPaso[Pila()->index()] = m_ahora; }
    void CambiaTabla()
    {
        VCVentanaEntorno &v = e->Ventana();
        const auto clave = Uno(m_ahora.keys());
        // May be the box in which the table already is.
        const QString szDestino = Uno(apszCajas);
        VCMapObjeto *pTabla = Tabla(clave);
        VCMapCaja *pCaja = Caja(clave.first), *pDestino = Caja(szDestino);
        const QString szTabla = clave.first.left(1) + '/' + clave.second;
        // Pastes into the target box as one undo step and returns the key of the new table. The
        // identifier is read from the pasted table, as it can differ from the copied one when that
        // name is in use.
        const auto pega = [&] {
            const QList<VCMapObjeto *> pegadas = CreaObjetos(v, pDestino, [&] {
                QList<VCMapObjeto *> objetos;
                GetPortaPapeles()->PegarTo(pDestino, -1, &objetos, &pDestino->m_carpetaProyecto, nullptr, false);
                return objetos;
            }, VCUndoCommandProyecto::ePegar);
            m_gestos << "  as " + szDestino.left(1) + '/' + (pegadas.isEmpty() ? "?" : pegadas.first()->GetIdentificador().GetTexto());
            return QPair<QString, QString>(szDestino, pegadas.isEmpty() ? QString() : pegadas.first()->GetIdentificador().GetTexto());
        };
        m_gestos << szTabla;
        // 0 to 2 rename, 3 and 4 change the caption, 5 to 9 create, delete, copy, cut or move, 10
        // to 12 change an index, and the remaining 11 of 24 change a field.
        const int nGesto = Hasta(24);
        // The master table is neither deleted, cut nor moved.
        if (m_ahora.value(clave).nTabla == nMaestra && (nGesto == 6 || nGesto == 8 || nGesto == 9))
            return;
        switch (nGesto) {
        case 0: case 1: case 2: {
            const QString szID = Libre(pCaja, T::Tabla, {"TABLA", "CLIENTES", "ORDENES"});
            CambiaIdentificador(nullptr, pTabla, VCIdentificadorPrimario(szID));
            // The same model under a new key: the numbers stay, so the records must follow the new
            // name.
            m_ahora.insert({clave.first, szID}, m_ahora.take(clave));
            m_gestos << "-> " + szID;
            break;
        }
        case 3: case 4:
            CambiaNombre(nullptr, pTabla, "Tabla " + QString::number(++m_nValor));
            m_gestos << "caption";
            break;
        case 5: {
            const QString szID = Libre(pDestino, T::Tabla, {"TABLA", "CLIENTES", "ORDENES"});
            CreaObjetos(v, pDestino, [&] { return QList<VCMapObjeto *> {CreaTabla(pDestino, szID)}; });
            m_ahora.insert({szDestino, szID}, ModeloDe(Tabla({szDestino, szID})));
            m_gestos << "new table " + szDestino.left(1) + '/' + szID;
            break;
        }
        case 6:
            // Deletes only while there are four tables or more, so at least three remain to work
            // with.
            if (m_ahora.size() < 4)
                break;
            BorraObjetos(v, pCaja, {pTabla}, {}, VCUndoCommandProyecto::eBorrar);
            m_ahora.remove(clave);
            m_gestos << "delete";
            break;
        case 7: {
            m_gestos << "copy";
            GetPortaPapeles()->CopiarFrom({pTabla}, {}, pCaja);
            const auto copia = pega();
            // The copy gets new numbers, because it must start without records.
            m_ahora.insert(copia, ModeloDe(Tabla(copia)));
            break;
        }
        case 8: {
            // A table isn't pasted into the base box if one of its plural links shares its name with a link of another box.
            // The link would get a new name there, and the process follows new names only if a table is moved.
            if (szDestino != clave.first && szDestino == apszCajas[0] && ComparteNombre(m_ahora.value(clave)))
                break;
            m_gestos << "cut";
            GetPortaPapeles()->CopiarFrom({pTabla}, {}, pCaja);
            BorraObjetos(v, pCaja, {pTabla}, {}, VCUndoCommandProyecto::eCortar);
            // The model is taken out for the step in between and comes back with its old numbers.
            // The pasted table continues the cut one, with its records, even in another box.
            const ModeloTabla modelo = m_ahora.take(clave);
            AnotaPaso();
            m_ahora.insert(pega(), modelo);
            break;
        }
        case 9:                                                      // moves the table without an undo step
            // There is nothing to move within the same box, and a table with the same identifier
            // is in the way.
            if (pDestino == pCaja || pDestino->GetObjeto(T::Tabla, pTabla->GetIdentificador()))
                break;
            // Moving is no undo step, so the older steps would no longer fit the boxes. The stored
            // states go with them.
            v.m_pUndoStackProyecto->clear();
            m_porPaso.clear();
            GetEstibador()->MoverMapObjeto(pTabla, pDestino);
            m_ahora.insert({szDestino, clave.second}, m_ahora.take(clave));
            m_gestos << "moved to " + szDestino.left(1);
            break;
        case 10: case 11: case 12: CambiaIndice(clave); break;
        default: CambiaCampo(clave);
        }
        AnotaPaso();
        // Comes after the step is stored. New plural links are named at once, so that the
        // following changes test them.
        NombraEnlaces();
    }
    void DeshaceORehace()
    {
        QUndoStack *pPila = Pila();
        // Undoes two times out of three.
        const bool bDeshacer = Hasta(3);
        if (bDeshacer ? !pPila->canUndo() : !pPila->canRedo())
            return;
        bDeshacer ? e->Ventana().GetHistorial().Deshacer() : e->Ventana().GetHistorial().Rehacer();
        // Each index that the stack can reach must have been stored. If not, a change made an undo
        // step that the model doesn't know.
        QVERIFY2(m_porPaso.contains(pPila->index()), Historia());
        m_ahora = m_porPaso.value(pPila->index());
        // The stored state may be older than the last save, and then still has provisional
        // numbers.
        ConNumeros(m_ahora);
        m_gestos << (bDeshacer ? "undo" : "redo");
    }
    void Guarda()
    {
        const Avisos avisos(QMessageBox::Yes);                       // OK in warnings about lost data
        const QString szCaja = Uno(apszCajas);
        // Saves all boxes two times out of three; otherwise a single one, so that boxes of
        // different ages get together.
        QVERIFY2(Hasta(3) ? e->Solucion().GuardaTodas() : e->Solucion().Guarda(Caja(szCaja), false), Historia());
        AnotaGuardado();
        m_gestos << "SAVED";
    }
    bool BloqueaTodos() const
    {
        // Locks the application and the three data boxes. The test changes them all, so it needs
        // every lock.
        return e->Solucion().Bloquea(Caja(pszAplicacion))
            && std::all_of(std::begin(apszCajas), std::end(apszCajas), [this](char const *pszCaja) { return e->Solucion().Bloquea(Caja(pszCaja)); });
    }
    void Reabre()
    {
        const Avisos avisos(QMessageBox::Yes);
        QVERIFY2(e->Solucion().GuardaTodas(), Historia());
        AnotaGuardado();
        // Fetched before closing, to open the same site again.
        VCSitio *pSitio = e->Solucion().GetSitio();
        QVERIFY2(e->Solucion().Cierra() && e->Solucion().Abre(pSitio) && BloqueaTodos(), Historia());
        // The environment starts with a new history, so the stored states are void and the current
        // one becomes the start.
        m_porPaso.clear();
        AnotaPaso();
        m_gestos << "REOPENED";
    }
    // Discards the changes of a box. If a table was moved from there to another box, both now have it: the old one keeps
    // the records, the other one is a new table.
    void Descarta()
    {
        const QString szCaja = Uno(apszCajas);
        VCMapObjeto const *pMaestra = Maestra();
        const QString szMaestra = pMaestra->GetIdentificador().GetTexto();
        // Discards nothing while the master table has an unsaved name: links wouldn't get the old name back.
        if (m_guardada.value({pMaestra->GetCaja()->m_szID, szMaestra}).nTabla != nMaestra)
            return;
        const Avisos avisos(QMessageBox::Discard);
        QVERIFY2(e->Solucion().Recarga(Caja(szCaja)), Historia());
        // Numbers of the tables in the saved version of this box, which get their records back
        // when it's loaded again.
        QList<int> suyas;
        // Removes the box from the model. Its saved tables are put back below, after the other
        // boxes are checked.
        for (auto it = m_ahora.begin(); it != m_ahora.end();)
            it = it.key().first == szCaja ? m_ahora.erase(it) : std::next(it);
        for (auto it = m_guardada.cbegin(); it != m_guardada.cend(); ++it) {
            if (it.key().first == szCaja)
                suyas.append(it->nTabla);
        }
        // A table still in another box with one of those numbers was moved there and not saved in
        // this box since. It gets provisional numbers for itself and its fields, as two tables
        // can't share the records.
        for (ModeloTabla &tabla : m_ahora) {
            if (!suyas.contains(tabla.nTabla))
                continue;
            tabla.nTabla = --m_nNuevos;
            for (int &nCampo : tabla.campos)
                nCampo = --m_nNuevos;
        }
        for (auto it = m_guardada.cbegin(); it != m_guardada.cend(); ++it) {
            if (it.key().first == szCaja)
                m_ahora.insert(it.key(), *it);
        }
        // The undo steps refer to objects that were discarded.
        e->Ventana().m_pUndoStackProyecto->clear();
        m_porPaso.clear();
        AnotaPaso();
        Proceso()->DeleteAllObjetos();                               // its lines may name links by discarded names
        // Emptied together with the lines of the process, to keep the two in step. NombraEnlaces
        // then names the current links anew.
        m_nombrados.clear();
        NombraEnlaces();
        m_gestos << "DISCARDED " + szCaja.left(1);
    }
    // Returns the differences between the model and the boxes; empty if there are none.
    QString ComparaProyectos() const
    {
        QStringList aszModelo, aszCajas;
        for (auto it = m_ahora.cbegin(); it != m_ahora.cend(); ++it)
            aszModelo << it.key().first + '/' + it.key().second + ':' + QStringList(it->campos.keys()).join(',');
        for (char const *pszCaja : apszCajas) {
            VCMapCaja::Subcaja const *pTablas = Caja(pszCaja)->GetSubcaja(T::Tabla);
            // A box that has lost its last table may have no list of tables.
            for (VCMapObjeto const *pTabla : pTablas ? pTablas->values() : QList<VCMapObjeto *>()) {
                QStringList aszCampos;
                for (VCMapObjeto const *pCampo : pTabla->GetSubcaja(T::Campo)->values())
                    aszCampos << pCampo->GetIdentificador().GetTexto();
                // The model doesn't list the key field, so it's taken out before the comparison.
                aszCampos.removeOne("ID");
                aszCampos.sort();
                aszCajas << QString(pszCaja) + '/' + pTabla->GetIdentificador().GetTexto() + ':' + aszCampos.join(',');
            }
        }
        aszModelo.sort();
        aszCajas.sort();
        // Removes what both sides have, so that the message shows just the differences. It walks
        // over a copy because the list shrinks meanwhile.
        for (QString const &szComun : QStringList(aszModelo)) {
            if (aszCajas.removeOne(szComun))
                aszModelo.removeOne(szComun);
        }
        return aszModelo.isEmpty() && aszCajas.isEmpty() ? QString() : aszModelo.join(' ') + " is " + aszCajas.join(' ');
    }

private slots:
    // Three rounds, each with its own seed.
    void cadaValorEstaEnSuSitio_data() { AlAzar::Rondas(3); }
    void cadaValorEstaEnSuSitio()
    {
        QFETCH(quint32, semilla);
        m_azar.seed(semilla);
        // The rounds run on the same test object, so whatever the last one left has to be cleared.
        m_ahora.clear();
        m_guardada.clear();
        m_porPaso.clear();
        m_numeros.clear();
        m_gestos.clear();
        m_nombrados.clear();
        m_campos.clear();
        m_nNuevos = m_nNumero = m_nValor = 0;
        e = std::make_unique<EntornoAbierto>();
        ServidorPrueba ajeno;
        QTemporaryDir carpeta;
        QVERIFY(Prepara(carpeta.path()));
        // Both servers start with the same version. From then on the customer's changes only when
        // a saved version is deployed there.
        for (ServidorPrueba *pServidor : {&e->m_servidor, &ajeno}) {
            pServidor->m_bGuardaAvisos = true;
            QVERIFY(pServidor->Verbo({"user", "ana"}) == 0 && pServidor->Verbo({"deploy", "Azar", carpeta.path()}) == 0 && pServidor->Empieza());
        }
        QVERIFY(e->Empieza() && e->Solucion().Abre(QUrl(e->GetUrl("/Azar"))) && BloqueaTodos());
        // Turns the provisional numbers of Prepara into final ones. It must come before the first
        // use of Maestra, which looks for number 1.
        AnotaGuardado();
        ServidorConDatos propio {&e->m_servidor, {}, {}, {}}, cliente {&ajeno, {}, {}, {}};
        Abren(propio, m_guardada, "OPENED");
        Abren(cliente, m_guardada, "CUSTOMER");
        const int nPasos = AlAzar::Veces(60);
        // A QVERIFY that fails in a helper leaves just that helper, so the loop has to ask whether
        // the test has failed.
        for (int n = 0; n < nPasos && !QTest::currentTestFailed(); n++) {
            // Of 20 gestures, 13 change tables, 2 undo or redo, 3 save and 1 opens the developers'
            // server. The last one updates the customer half of the time, and otherwise reopens or
            // discards.
            const int nGesto = Hasta(20);
            if (nGesto < 13)
                CambiaTabla();
            else if (nGesto < 15)
                DeshaceORehace();
            else if (nGesto < 18)
                Guarda();
            else if (nGesto == 18)
                Abren(propio, m_guardada, "OPENED");
            else if (!Hasta(2)) {                                    // the customer's server gets the saved version
                // The customer's users leave before the deployment. It takes the solution from the
                // folder of the developers' server, which holds what was saved and not what is
                // being edited.
                Salen(cliente);
                QCOMPARE(ajeno.Verbo({"deploy", "Azar", e->m_servidor.GetSenda("solutions/Azar")}), 0);
                Abren(cliente, m_guardada, "CUSTOMER");
            } else {
                Hasta(2) ? Reabre() : Descarta();
            }
            // Checked after each gesture, so a failure points to the last one in the log.
            for (QString const &szFallo : {ComparaProyectos(), ComparaEnlaces()})
                QVERIFY2(szFallo.isNull(), Historia(szFallo));
        }
        // Saves and opens once more, so that the changes of the last gestures are also compared
        // with stored records.
        if (!QTest::currentTestFailed())
            Guarda();
        if (!QTest::currentTestFailed())
            Abren(propio, m_guardada, "OPENED");
        // The sessions end while both servers still exist: one belongs to e, which is destroyed
        // below.
        Salen(propio);
        Salen(cliente);
        // Changes may be left after a failure. Marked as unmodified, the boxes have nothing to
        // save when the environment closes.
        for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas())
            pCaja->SetUnModified();
        e.reset();
    }
};

ENTORNO_MAIN(tst_EntornoTablasAlAzar)
#include "tst_entorno_tablasalazar.moc"
