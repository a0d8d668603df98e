/*
 * Sets up an in-memory table and turns script text into process objects that a test runs to get
 * their result as text. Prepara must run before a script and Recoge after it, since the processes
 * are made in the table's box. A table-driven test declares its columns with Columnas, adds rows
 * with Fila and runs the current row with CorreFila.
 */
#pragma once
#include "../processes/procesadorprueba.h"
#include "../processes/tablaprueba.h"
#include "boxes/files/vcbankfile.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include <QtTest>

// Base class of tests that run scripts as processes. They use the table FICHAS of the box
// DATOS, whose records are in memory.
class ScriptsPrueba : public QObject
{
protected:
    void Prepara()
    {
        ServidorEnMemoria::Actual() = ServidorEnMemoria();
        m_tabla = std::make_unique<TablaPrueba>();
        m_tabla->pCaja->m_szAlias = "DATOS";
        m_tabla->Campo("NOMBRE", EMITipoCampo::AlfaLatin1, 20);
        m_tabla->Campo("N", EMITipoCampo::Numerico, 4, 2, true);
        m_tabla->Campo("FECHA", EMITipoCampo::Fecha);
        m_mensajes.clear();
        // A second connection would append each message twice, so Recoge has to remove this one
        // before Prepara runs again. Giving this as the receiver lets it do so.
        connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
    }
    void Recoge()
    {
        GetGestorMensajes()->disconnect(this);
        m_tabla.reset();
        // The records are in a static container with the table as key, so they would outlive the
        // table.
        FichaPrueba::fichas.clear();
    }

    VCMapObjeto *Proceso(QByteArray const &baScript, char const *szID = "P")
    {
        VCBankFile *pFichero = m_tabla->pCaja->m_bankDir.NewItemFile("f.js");
        pFichero->m_baContenido = baScript;
        VCMapObjeto *pProceso = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
        pProceso->SetIdentificadorOnly(VCIdentificadorPrimario(szID), true);
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, qint8(1));
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, pFichero->GetFullPath());
        // The "running object" row of the script tests counts these variables: it expects three,
        // and none at index 3.
        CreaVariable(pProceso, "T", EMITipoVariable::Alfabetico);
        CreaVariable(pProceso, "N", EMITipoVariable::Numerico);
        CreaVariable(pProceso, "A", EMITipoVariable::Alfabetico, true);
        return pProceso;
    }
    QString Corre(VCProcesador &procesador, QByteArray const &baScript, QObject *pSender = nullptr)
    {
        procesador.EjecutarProceso(Proceso(baScript), nullptr, pSender);
        return procesador.m_datoRetorno.GetTexto();
    }
    // Runs a script without data. Returns its result, followed by the messages that it has caused. In the script, fallo(f)
    // returns the name of the error that f throws.
    QString Corre(QByteArray const &baScript, QObject *pSender = nullptr)
    {
        // The helpers must stay in front: the "bank" row reads the stored file and expects
        // "function" as its first eight characters and 102, the code of f, as its first byte.
        VCMapObjeto const *pProceso = Proceso("function fallo(f) { try { f(); } catch (e) { return e.name; } return 'none'; }"
                                              "function bytes(s) { var b = new VByteArray; b.setText(s); return b; }\n" + baScript);
        SinOrigenPrueba procesador(pProceso);
        procesador.EjecutarProceso(pProceso, nullptr, pSender);
        // Taking the messages out empties the list, so a later call in the same test doesn't
        // report them again.
        return procesador.m_datoRetorno.GetTexto() + std::exchange(m_mensajes, {}).join('|');
    }

    static void Columnas()
    {
        QTest::addColumn<QByteArray>("script");
        QTest::addColumn<QString>("retorno");
    }
    static void Fila(char const *szNombre, QByteArray const &baScript, QString const &szRetorno) { QTest::newRow(szNombre) << baScript << szRetorno; }
    void CorreFila(QByteArray const &baAntes = {}, QObject *pSender = nullptr)
    {
        QFETCH(QByteArray, script);
        QTEST(Corre(baAntes + script, pSender), "retorno");
    }

    std::unique_ptr<TablaPrueba> m_tabla;                 // fields: NOMBRE, N, FECHA
    QStringList m_mensajes;
};
