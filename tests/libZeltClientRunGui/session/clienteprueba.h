/*
 * Sets up a server with an application, and a client connected to it, for tests of the client's
 * sessions and records. ServidorTaller::Prepara() has to succeed first: it creates the boxes,
 * deploys them, adds the user ana and starts the server. ClientePrueba::Abre() then connects as
 * that user and looks up the table and its fields, on which the other functions of ClientePrueba
 * rely.
 */
#pragma once
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/data/variable.h"
#include "model/values/vcdecimal.h"
#include "model/vcgestormensajes.h"
#include "platform/server/servidorprueba.h"
#include "records/vcregistro.h"
#include "protocol/cargaskrtl.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"

// A server with the sample application, without records. Its data box also has two global variables that the server stores,
// CONTADOR and the array LISTA, and a table in the client's memory, NOTAS.
class ServidorTaller : public ServidorPrueba
{
public:
    using ServidorPrueba::ServidorPrueba;
    bool Prepara()
    {
        qputenv("HOME", m_casa.path().toLocal8Bit());    // for the client's cache of boxes
        VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
        QProcess taller;
        QProcessEnvironment entorno = QProcessEnvironment::systemEnvironment();
        entorno.insert("ASAN_OPTIONS", "detect_leaks=0");            // the leaks are in Qt's platform plugin
        taller.setProcessEnvironment(entorno);
        taller.start(qEnvironmentVariable("BIN") + "/taller", {"boxes", m_cajas.path()});
        // Each step needs the ones before it, and the first that fails ends the chain with false.
        // CompletaCaja() must change the data box before it is deployed.
        return taller.waitForFinished(60000) && taller.exitCode() == 0 && CompletaCaja()
            && Verbo({"deploy", "Taller", m_cajas.path()}) == 0 && Verbo({"user", "ana"}) == 0 && Empieza();
    }
    bool CompletaCaja()
    {
        QFile fichero(m_cajas.filePath("tallerdat.kcd"));
        VCMapCajaDatos caja;
        if (!fichero.open(QIODevice::ReadWrite) || !LeeImagenKrtl(fichero.readAll(), caja))
            return false;
        caja.m_bBloqueada = true;
        for (char const *pszVariable : {"CONTADOR", "LISTA"}) {
            VCMapObjeto *pVariable = caja.NewObjeto(EMITipoMapObjeto::Variable);
            pVariable->SetIdentificadorOnly(VCIdentificadorPrimario(pszVariable), false);
            SetTipoVariable(pVariable, EMITipoVariable::Numerico);
            SetArrayVariable(pVariable, !strcmp(pszVariable, "LISTA"));
        }
        VCMapObjeto *pNotas = caja.NewObjeto(EMITipoMapObjeto::Tabla);
        pNotas->SetIdentificadorOnly(VCIdentificadorPrimario("NOTAS"), false);
        pNotas->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
        // readAll() has left the position at the end, so without seek(0) the new image would land
        // behind the old one. The file is closed on return, before Prepara() deploys it.
        return fichero.seek(0) && fichero.write(ImagenKrtl(caja)) > 0;
    }
    QTemporaryDir m_cajas;
    QTemporaryDir m_casa;
};

// A client that has the application open, with functions for its table CLIENTES.
class ClientePrueba
{
public:
    // Returns 0 or an error code, and sets the members only on success. szServidor is a copy,
    // because replace() changes it to insert the user name with an empty password.
    unsigned short Abre(QString szServidor)
    {
        QString szUsuario, szClave, szCaja, szNombre;
        unsigned int nInstancia = 0;
        const QUrl url(szServidor.replace("krtl://", "krtl://ana:@") + "/TALLER");
        unsigned short nError = GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr);
        if (nError)
            return nError;
        auto pNueva = std::make_unique<VCMainSucursalRunApp>(nullptr);
        // A failure without an error code becomes 0xFFFF, since the caller would take 0 for
        // success. pNueva still owns the object here and deletes it.
        if (!pNueva->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr))
            return nError ? nError : 0xFFFF;
        pRaiz = pNueva.release();
        pDatos = static_cast<VCMainSucursalRunData *>(pRaiz->m_hijas.first());
        pTabla = pDatos->GetMapTabla(idClientes);
        nNombre = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NAME"));
        nNif = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NIF"));
        nLimite = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("LIMITE"));
        return 0;
    }
    // Only fills a record in memory, which Llena() then stores. For the number 7 the NIF is the
    // text "7", and LIMITE is 100 for every record.
    VCRegistro Nuevo(QString const &szNombre, int nNumero)
    {
        VCRegistro registro(pTabla);
        registro.SetCampo(nNombre, szNombre);
        registro.SetCampo(nNif, QString::number(nNumero));
        registro.SetCampo(nLimite, 100);
        return registro;
    }
    // Adds nCuantos records in one transaction. In an empty table they get the record numbers 1 to nCuantos.
    bool Llena(int nCuantos)
    {
        unsigned int nTransaccion = 0;
        bool bBien = pRaiz->IniciarTransaccion("Llena", &nTransaccion);
        // The first record that can't be added ends the loop. The result is true only if all were
        // added and the transaction was finished.
        for (int i = 1; i <= nCuantos && bBien; i++) {
            VCRegistro registro = Nuevo("Cliente " + QString::number(i), i);
            bBien = pDatos->AgregarRegistro(nTransaccion, &registro);
        }
        return bBien && pRaiz->FinalizarTransaccion(nTransaccion);
    }
    // A failed read isn't reported: the caller gets a record anyway, with the number nDir set.
    VCRegistro Lee(unsigned int nDir)
    {
        VCRegistro registro(pTabla);
        registro.m_nDir = nDir;
        [[maybe_unused]] const VCResultado leido = pDatos->LeerRegistro(&registro);
        return registro;
    }
    int Limite(VCRegistro const &registro) const
    {
        VCDecimal nValor;
        registro.GetCampo(nLimite, nValor);
        return nValor.toInt32();
    }
    int Limite(unsigned int nDir) { return Limite(Lee(nDir)); }
    QString Nombre(unsigned int nDir)
    {
        QString szNombre;
        Lee(nDir).GetCampo(nNombre, szNombre);
        return szNombre;
    }

    const VCIdentificadorPrimario idClientes {"CLIENTES"};
    VCMainSucursalRunApp *pRaiz = nullptr;               // owned by GetGestorSucursalesRun()
    VCMainSucursalRunData *pDatos = nullptr;
    VCMapObjeto *pTabla = nullptr;
    // Positions of the fields in CLIENTES, or -1 until Abre() has looked them up by name. Nuevo(),
    // Limite() and Nombre() depend on them.
    int nNombre = -1, nNif = -1, nLimite = -1;
};
