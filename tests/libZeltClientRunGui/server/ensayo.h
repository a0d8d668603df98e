/*
 * Gives each test a server with its own copy of a prepared data folder, and a connected client.
 * Abre() prepares the folder once per program run: it starts the program again to write the boxes,
 * deploys them and creates the user. Alta(), Cambia() and Baja() then write records through one
 * common method that reduces every failure to a number, while Columna(), Cola() and Global()
 * return the server's present state in a form that a test can compare.
 */
#pragma once
#include "cajasensayo.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "processes/vctransaccionexception.h"
#include "protocol/llamadaremota.h"
#include "protocol/tasks/vtareadinamica.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"

// The boxes of cajasensayo.h on a real server, and a client of them in this program. The test's main() must call
// EscribeSiLoPiden() first, because Abre() starts the test program again to write the boxes.
class Ensayo : public TallerPrueba
{
public:
    using Campos = QList<QPair<char const *, VCDato>>;

    static void EscribeSiLoPiden(AmpliaEnsayo pAmplia = nullptr)
    {
        // Needs an application object, because it reads the arguments from it. With --boxes it
        // ends the program here, and the exit code tells Abre() whether all files were written.
        if (QCoreApplication::arguments().value(1) == "--boxes")
            std::exit(EscribeCajasEnsayo(QCoreApplication::arguments().value(2), pAmplia) ? 0 : 1);
    }
    bool Abre()
    {
        // The client's settings go to a temporary home folder instead of the user's own.
        qputenv("HOME", m_casa.path().toLocal8Bit());
        // Set again for each test, because some tests turn it off.
        VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
        static const QTemporaryDir cajas;
        static ServidorPrueba modelo;                    // never started: each test copies its data folder
        // Evaluated only on the first call. If a step fails, bModelo stays false and each later
        // Abre() fails too.
        static const bool bModelo = QProcess::execute(QCoreApplication::applicationFilePath(), {"--boxes", cajas.path()}) == 0
            && modelo.Verbo({"deploy", "Ensayo", cajas.path()}) == 0 && modelo.Verbo({"user", "ana"}) == 0;
        // The path ends in ".", so cp copies what the folder contains and not the folder itself.
        // The copy must be complete before the server starts on it.
        return bModelo && QProcess::execute("cp", {"-a", modelo.GetSenda("."), m_servidor.GetSenda("")}) == 0 && m_servidor.Empieza()
            && Conecta();
    }
    VCMainSucursalRunData *Datos() const { return m_pRaiz->GetSucursalDatos("tallerdat.kcd"); }
    static VCIdentificadorRef Ref(EMITipoMapObjeto eTipo, char const *pszID) { return Objeto(eTipo, pszID)->GetFullID(); }

    // Add, change or delete a record, and return 0 or an error code. nTransaccion 0: in a transaction of its own.
    int Alta(char const *pszTabla, Campos const &campos, unsigned int nTransaccion = 0) const
    {
        return Escribe(pszTabla, 0, campos, nTransaccion, &VCClientFicha::Agregar);
    }
    int Cambia(char const *pszTabla, unsigned int nFicha, Campos const &campos, unsigned int nTransaccion = 0) const
    {
        return Escribe(pszTabla, nFicha, campos, nTransaccion, &VCClientFicha::Modificar);
    }
    int Baja(char const *pszTabla, unsigned int nFicha, unsigned int nTransaccion = 0) const
    {
        return Escribe(pszTabla, nFicha, {}, nTransaccion, &VCClientFicha::Eliminar);
    }

    // Returns a field of all records, as they are now on the server.
    QString Columna(char const *pszTabla, char const *pszCampo = "NAME") const
    {
        // Without this refresh the client could answer from data that it has cached.
        GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
        const std::unique_ptr<VCProcesadorLista> pLista(Lista(pszTabla, "ID", nullptr));
        QStringList valores;
        for (unsigned int i = 0; pLista && i < pLista->GetTabladir().GetCuenta(); i++) {
            VCDato dato;
            pLista->LeerFicha(pLista->GetTabladir().GetDir(i));
            pLista->GetCampo(QString(pszCampo), dato);
            valores.append(dato.GetTexto());
        }
        return pLista ? valores.join(", ") : "no list";
    }
    // Returns the state of the session's queue on the server: "percentage done / waiting processes / running process".
    QString Cola() const
    {
        QString szEstado;
        const QString szClave = m_pRaiz->m_szClave;
        // The reply is the percentage, followed by two lists, each with its length first: "40 /
        // ENCARGA ANOTA / LENTO". Tasks that have already ended are left out. If the call fails,
        // the result is an empty text.
        static const VCFilaLlamada fila {"Cola", 'A', 63, eFormaAdmin};
        return VCLlamadaRemota(fila, m_servidor.GetUrl(), szClave).Param(szClave).Ejecuta({}, [&](VCKrtlBlockingSocket &s) {
            unsigned int n = 0;
            s.ReadResponse(n);
            szEstado = QString::number(n);
            for (int i = 0; i < 2; i++) {
                szEstado += " /";
                s.ReadResponse(n);
                for (VTareaDinamica tarea; n-- > 0;) {
                    s.ReadResponse(tarea);
                    if (!tarea.m_dtFin.isValid())
                        szEstado += ' ' + tarea.m_szTexto;
                }
            }
        }) ? szEstado : QString();
    }
    int Global(char const *pszID) const
    {
        GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
        return m_pRaiz->GetVariableGlobal(Ref(EMITipoMapObjeto::Variable, pszID))->GetValor().toInt32();
    }
    void PonGlobal(char const *pszID, int n) const { m_pRaiz->SetVariableGlobal(Ref(EMITipoMapObjeto::Variable, pszID), VCDato(n)); }

private:
    int Escribe(char const *pszTabla, unsigned int nFicha, Campos const &campos, unsigned int nDada,
                bool (VCFichaDatos::*pEscribe)(unsigned int)) const
    {
        VCMapObjeto const *pTabla = Objeto(EMITipoMapObjeto::Tabla, pszTabla);
        VCClientFicha ficha(m_pRaiz, pTabla->GetFullID());
        unsigned int nTransaccion = nDada;
        // nDada 0 means that this method starts and ends the transaction itself. A given
        // transaction stays open, whatever happens, and its owner must end it.
        if (!nDada && !m_pRaiz->IniciarTransaccion("Ensayo", &nTransaccion))
            return 1;
        int nError = 0;
        try {
            // A change or deletion first reads and locks the record. A new record has number 0 and
            // nothing to read.
            if (nFicha)
                ficha.LockLeer(nFicha, nTransaccion);
            for (auto const &campo : campos)
                ficha.SetCampo(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id(campo.first)), campo.second);
            // A refusal without a code still gives at least 1, so 0 is left for success. -1 means
            // that the write succeeded but the stored record differs from the returned one.
            if (!(ficha.*pEscribe)(nTransaccion))
                nError = qMax(1, int(ficha.m_pRegistro->m_nError));
            else if (pEscribe != &VCClientFicha::Eliminar && !EstaAsi(ficha, nTransaccion))
                nError = -1;
        } catch (VCTransaccionException const &error) {
            if (!nDada)
                m_pRaiz->AbortarTransaccion(nTransaccion);
            return error.m_nError;
        }
        // The transaction is also ended after a refused write. A failed commit gives 1, unless an
        // earlier error is already known, which is then returned.
        return nDada || m_pRaiz->FinalizarTransaccion(nTransaccion) || nError ? nError : 1;
    }
    // Returns true if the server has stored the record exactly as it has returned it.
    static bool EstaAsi(VCClientFicha const &ficha, unsigned int nTransaccion)
    {
        // Reads the record again within the same transaction, where an uncommitted write can be
        // seen, and compares the whole buffers instead of single fields.
        VCClientFicha guardada(ficha);
        return guardada.LockLeer(ficha.GetDir(), nTransaccion) && guardada.m_pRegistro->GetBuffer() == ficha.m_pRegistro->GetBuffer();
    }

    QTemporaryDir m_casa;
};
