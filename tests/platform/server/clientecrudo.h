/*
 * Sends commands by number, with text parameters, a step that adds data to the request and a step
 * that reads the reply. After Conecta has stored the address, everything goes through Llama; Entra
 * connects and also opens the data instance. The steps must write and read the parts of a message
 * in the exact order of the protocol. Llama stores the code of the reply in nError, which is where
 * to look after methods that return data instead of success.
 */
#pragma once
#include "boxes/vcinstanciadatos.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/tabla.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/vckeydirarray.h"
#include "records/vcmultitabladir.h"
#include "records/vcregfileinfo.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "services/sessions/vcgestorenganchesclient.h"

using Socket = VCKrtlBlockingSocket;

// Sends single commands to the server, without caches, in a session with one data instance. nError: code of the last reply.
struct ClienteCrudo {
    QString szUrl;
    QString szClave;
    unsigned short nError = 0;
    qint32 nHistoria = 0;                    // number of saves of the open box
    // Goes after the transaction and the table in Alta, Modifica, Borra and Bloquea. An empty list
    // adds no parameter at all.
    QStringList siOcupada;                   // "+": a locked record doesn't undo the transaction

    // An empty step means that the command sends or reads nothing besides its parameters. nError
    // is updated after failure as well as success.
    bool Llama(int nComando, QStringList const &parametros, VCLlamadaRemota::Paso const &envia = {}, VCLlamadaRemota::Paso const &lee = {})
    {
        // Commands that write can get messages of triggers before their reply.
        const bool bCambia = (nComando >= 13 && nComando <= 16) || (nComando >= 47 && nComando <= 49);
        // Numbers 13 to 16 are Alta, Borra, Modifica and Mezcla. So Alta gets all four flags,
        // while Lee, number 8, gets only eLlamadaRepite.
        const VCFilaLlamada fila {"", 'R', nComando, eLlamadaRepite | (bCambia ? eLlamadaCambia | eLlamadaUnaVez | eLlamadaEntretenida : 0u)};
        VCLlamadaRemota llamada(fila, szUrl, szClave);
        for (QString const &szParametro : parametros)
            llamada.Param(szParametro);
        const bool bBien = llamada.Ejecuta(envia, lee);
        nError = llamada.GetError();
        return bBien;
    }
    // Doesn't go through Llama, so nError keeps its earlier value even if this fails.
    bool Conecta(QString const &szServidor, QString const &szUsuario)
    {
        szUrl = szServidor;
        return VCGestorEnganchesClient().RemotoRunConectar(szUrl, szUsuario, "", szClave, nullptr) == 0;
    }
    bool Abre(int nInstancia = 1)
    {
        return Llama(3, {QString::number(nInstancia, 16), "0", "0"}, {}, [&](Socket &s) {
            VCInstanciaDatos instancia;
            VCMapCajaDatos caja;
            char cSigue = 0;
            // The reply has three parts. All are read, in this order, although only the number of
            // saves is kept.
            s.ReadResponse(instancia);
            s.ReadResponse(caja);
            s.ReadResponse(&cSigue, 1, 5);
            nHistoria = caja.m_nHistoria;
        });
    }
    bool Entra(QString const &szServidor, QString const &szUsuario) { return Conecta(szServidor, szUsuario) && Abre(); }
    bool Sale() { return Llama(5, {}); }

    // Returns the number in hexadecimal, ready to be passed as szTransaccion: 26 becomes "1a". If
    // no number arrives the result is "0", which is also the default of the methods that write, so
    // check nError before using it.
    QString Inicia(bool bDeRun = false)
    {
        unsigned int nTransaccion = 0;
        Llama(25, bDeRun ? QStringList("1") : QStringList(), [](Socket &s) { s.AddToEnvio(QString("prueba")); }, [&](Socket &s) { s.ReadResponse(nTransaccion); });
        return QString::number(nTransaccion, 16);
    }
    bool Finaliza(QString const &szTransaccion) { return Llama(26, {szTransaccion}); }
    bool Aborta(QString const &szTransaccion) { return Llama(27, {szTransaccion}); }

    // The record serves for both directions: its contents go out with the request, and the reply
    // is read into the same object.
    bool Alta(VCRegistro &registro, QString const &szTransaccion = "0")
    {
        return Llama(13, QStringList {szTransaccion, Tabla(registro)} + siOcupada, [&](Socket &s) { s.AddToEnvio(registro); },
                     [&](Socket &s) { s.ReadResponse(registro); });
    }
    bool Modifica(VCRegistro &registro, QString const &szTransaccion = "0")
    {
        return Llama(15, QStringList {szTransaccion, Tabla(registro)} + siOcupada, [&](Socket &s) { s.AddToEnvio(registro); }, [&](Socket &s) {
            char cHay = 0;
            // This byte comes before the record and must be taken out first, or the record would
            // be read from the wrong position.
            s.ReadResponse(&cHay, 1, 5);
            s.ReadResponse(registro);
        });
    }
    // Sends the current contents and, after them, the old buffer of the same record, so registro
    // must still hold the values from before the change. Takes no transaction and ignores
    // siOcupada.
    bool Mezcla(VCRegistro &registro)
    {
        return Llama(16, {Tabla(registro)}, [&](Socket &s) {
            s.AddToEnvio(registro);
            s.AddToEnvio(registro.GetBufferViejo().constData(), registro.GetBufferViejo().size());
        }, [&](Socket &s) {
            char cHay = 0;
            s.ReadResponse(&cHay, 1, 5);
            s.ReadResponse(registro);
        });
    }
    // Only m_nDir identifies the record to the server, so registro must come from an earlier
    // reading or addition.
    bool Borra(VCRegistro const &registro, QString const &szTransaccion = "0")
    {
        return Llama(14, QStringList {szTransaccion, Tabla(registro)} + siOcupada, [&](Socket &s) { s.AddToEnvio(registro.m_nDir); });
    }
    // registro tells which table to read from and receives the record nFicha.
    bool Lee(VCRegistro &registro, unsigned int nFicha)
    {
        return Llama(8, {Tabla(registro)}, [&](Socket &s) { s.AddToEnvio(nFicha); }, [&](Socket &s) { s.ReadResponse(registro); });
    }
    // Reads the record as Lee does, but for a transaction, which has no default here.
    bool Bloquea(VCRegistro &registro, unsigned int nFicha, QString const &szTransaccion)
    {
        return Llama(11, QStringList {szTransaccion, Tabla(registro)} + siOcupada, [&](Socket &s) { s.AddToEnvio(nFicha); },
                     [&](Socket &s) { s.ReadResponse(registro); });
    }
    // CalcularClaves must run first, since it fills the array that is read next. The entry is cut
    // to the length of the key. For an index with several keys per record, this gives just the
    // first one.
    static QByteArray Clave(VCRegistro &registro, int nIndice)
    {
        registro.CalcularClaves(nIndice);
        return registro.GetKeydirArray(nIndice)->GetEntrada(0).left(registro.GetKeylenIndice(nIndice));
    }
    // Only the length of baja is sent ahead of the two keys, so alta must be equally long. After a
    // failure the list is empty, as when nothing is found; nError tells the difference.
    QList<unsigned int> Busca(VCRegistro &registro, int nIndice, QByteArray const &baja, QByteArray const &alta)
    {
        VCTabladir fichas;
        const QString szIndice = ::GetIndice(registro.GetMapTabla(), nIndice)->GetIdentificador().GetTexto();
        Llama(22, {Tabla(registro), szIndice, "0"}, [&](Socket &s) {
            s.AddToEnvio(static_cast<unsigned int>(baja.size()));
            s.AddToEnvio(baja.constData(), baja.size());
            s.AddToEnvio(alta.constData(), alta.size());
        }, [&](Socket &s) { s.ReadResponse(fichas); });
        return QList<unsigned int>(fichas.begin(), fichas.end());
    }
    // Searches between the lowest and the highest key of this length, which takes in the whole
    // index. For a length of 3 the limits are 00 00 00 and FF FF FF.
    QList<unsigned int> PorIndice(VCRegistro &registro, int nIndice)
    {
        const int nKeylen = registro.GetKeylenIndice(nIndice);
        return Busca(registro, nIndice, QByteArray(nKeylen, '\0'), QByteArray(nKeylen, '\xFF'));
    }
    QList<unsigned int> Todas(VCRegistro const &registro)
    {
        VCTabladir fichas;
        Llama(40, {Tabla(registro)}, {}, [&](Socket &s) { s.ReadResponse(fichas); });
        return QList<unsigned int>(fichas.begin(), fichas.end());
    }
    // Returns -1 after a failed call, because Todas gives an empty list both then and for an empty
    // table.
    int Cuenta(VCRegistro const &registro)
    {
        const int nFichas = Todas(registro).size();
        return nError == 0 ? nFichas : -1;
    }
    // Takes the number from the information about the table's file instead of counting a list, so
    // it can be compared with Cuenta. A failure shows only in nError.
    unsigned int CuentaSinLista(VCRegistro const &registro)
    {
        VCRegFileInfo info;
        Llama(33, {Tabla(registro)}, {}, [&](Socket &s) { s.ReadResponse(info); });
        return unsigned(info.m_nFichas);
    }
    // Puts the changes into one text that a test can compare: records 3 and 5 of CLIENTES give
    // "CLIENTES3 CLIENTES5".
    QString Cambios()
    {
        VCMultiTabladir cambios;
        QStringList todos;
        Llama(37, {}, [](Socket &s) { s.AddToEnvio(0u); }, [&](Socket &s) {
            unsigned int nCorreos = 0;
            s.ReadResponse(cambios);
            // Read just to complete the reply; the value isn't used.
            s.ReadResponse(nCorreos);
        });
        for (auto it = cambios.GetTabladirs().cbegin(); it != cambios.GetTabladirs().cend(); ++it) {
            for (unsigned int nFicha : *it.value())
                todos.append(it.key().GetTexto() + QString::number(nFicha));
        }
        return todos.join(' ');
    }

private:
    static QString Tabla(VCRegistro const &registro) { return registro.GetMapTabla()->GetIdentificador().GetTexto(); }
};
