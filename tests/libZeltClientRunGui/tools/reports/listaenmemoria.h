/*
 * Builds a small report over a table held in memory, so that report code can run on known rows
 * with no connection. The constructor makes the table, its storage and an empty report with a
 * detail section. Add() then stores rows, while Grupo(), Total(), GetSeccion() and Texto() extend
 * the report. Lista() covers the rows counted up to that call, so add them first.
 */
#pragma once
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/reports/agrupamientoinforme.h"
#include "catalogue/reports/calculoinforme.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/reports/informe.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/data/variable.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcmainsucursalrundata.h"

// A branch without a server. It has a table in memory, with the numeric fields A, B and N,
// and a report (informe) on this table.
class ListaEnMemoria : public VCMainSucursalRunData
{
public:
    ListaEnMemoria()
        : VCMainSucursalRunData(nullptr)
        , pCaja(GetEstibador()->NewCajaDatos())
    {
        pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
        pTabla->SetIdentificador(VCIdentificadorPrimario("CUENTAS"), true);
        pTabla->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
        // Add() relies on this order: it looks up only A and takes the next two positions for B
        // and N.
        for (char const *pszCampo : {"A", "B", "N"})
            CrearCampo(pTabla, EMITipoCampo::Numerico)->SetIdentificadorOnly(VCIdentificadorPrimario(pszCampo), false);
        PonCaja(pCaja);
        CreaCachesRegistros();
        CreaTablasEnMemoria();

        pInforme = pCaja->NewObjeto(EMITipoMapObjeto::Informe);
        static_cast<VCMapObjDeTabla *>(pInforme)->SetTablaAsociada(pTabla->GetFullID());
        pInforme->SetNombre("Cuentas");
        SetMargenInforme(pInforme, EMIMargenInforme::Fijo);
        for (auto pon : {SetMargenIzquierdoInforme, SetMargenDerechoInforme, SetMargenSuperiorInforme, SetMargenInferiorInforme})
            pon(pInforme, 100);
        // GetSeccion() searches pInforme, so the report must exist by now.
        pDetalle = GetSeccion(EMITipoSeccionInforme::Detalle);
    }
    ~ListaEnMemoria() override
    {
        // Undoes the constructor in reverse. The boxes go last because pTabla and pInforme were
        // created in pCaja.
        DestruyeTablasEnMemoria();
        DestruyeCachesRegistros();
        GetEstibador()->DeleteAllCajasDatos();
    }

    void Add(int a, int b, int n)
    {
        VCRegistro registro(pTabla);
        // Add(1, 2, 30) puts 1 in A, 2 in B and 30 in N.
        int nCampo = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("A"));
        for (int nValor : {a, b, n})
            registro.SetCampo(nCampo++, VCDecimal(nValor));
        // Counts only the rows that were accepted, because Lista() uses the count as the extent of
        // its list.
        nRegistros += AgregarRegistro(0, &registro) ? 1 : 0;
    }
    VCProcesadorListaClient *Lista()
    {
        auto *pLista = new VCProcesadorListaClient(this, pTabla->GetIdentificador());
        auto *pTabladir = new VCTabladir;
        // After three rows this is Add(1, 3). Without rows nothing is added, and the list stays
        // empty.
        if (nRegistros)
            pTabladir->Add(1, nRegistros);
        pLista->SetTabladir(pTabladir);
        pLista->InitObjetoMain(pInforme);
        return pLista;
    }

    // Returns the first section of this type, for pGrupo if given, and creates it if there is
    // none. Each call sets the height back to 50, so set another height afterwards.
    VCMapObjeto *GetSeccion(EMITipoSeccionInforme eTipo, VCMapObjeto const *pGrupo = nullptr)
    {
        const VCIdentificadorPrimario grupo = pGrupo ? pGrupo->GetIdentificador() : VCIdentificadorPrimario();
        QList<VCMapObjeto *> secciones;
        VCMapObjeto *pSeccion = BuscaSeccionesInforme(pInforme, eTipo, secciones, grupo) ? secciones.first() : CreaSeccionInforme(pInforme, eTipo, grupo);
        SetAltoSeccionInforme(pSeccion, 50);
        return pSeccion;
    }
    VCMapObjeto *Grupo(char const *pszCampo)
    {
        VCMapObjeto *pGrupo = pInforme->NewObjeto(EMITipoMapObjeto::AgrupamientoInforme);
        SetCampoAgrupamientoInforme(pGrupo, VCFormula(pszCampo));
        return pGrupo;
    }
    // Adds a variable to the report that contains the sum of N. pGrupo: the sum restarts with each of its groups.
    void Total(char const *pszVariable, VCMapObjeto const *pGrupo = nullptr)
    {
        // The variable gets its identifier before the calculation is made, because the calculation
        // refers to it by that identifier. Without pGrupo no restart is set.
        VCMapObjeto *pVariable = pInforme->NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificador(VCIdentificadorPrimario(pszVariable), true);
        SetTipoVariable(pVariable, EMITipoVariable::Numerico);
        VCMapObjeto *pCalculo = pInforme->NewObjeto(EMITipoMapObjeto::CalculoInforme);
        SetFormulaCalculoInforme(pCalculo, VCFormula("#N"));
        SetVariableCalculoInforme(pCalculo, pVariable->GetIdentificador());
        if (pGrupo)
            SetReiniciarAgrupamientoCalculoInforme(pCalculo, pGrupo->GetIdentificador());
    }
    // The contents are a formula in UTF-8, not plain text. The default rectangle ends at 30,
    // within the height of 50 that GetSeccion() sets.
    static VCMapObjeto *Texto(VCMapObjeto *pSeccion, char const *pszContenido, QRect const &rect = {0, 0, 600, 30})
    {
        VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
        SetContenidoControlInforme(pControl, VCFormula(QString::fromUtf8(pszContenido)));
        SetXControlInforme(pControl, rect.x());
        SetYControlInforme(pControl, rect.y());
        SetAnchoControlInforme(pControl, rect.width());
        SetAltoControlInforme(pControl, rect.height());
        return pControl;
    }

    VCMapCajaDatos *pCaja;
    VCMapObjeto *pTabla;
    VCMapObjeto *pInforme;
    VCMapObjeto *pDetalle;
    unsigned int nRegistros = 0;
};
