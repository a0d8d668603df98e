/*
 * Builds a box of data and a box of application that inherits from it, and fills both with objects
 * whose number and names are known beforehand. The constructor does all the work: each turn adds a
 * table and then the forms on it, which take their fields from that table, and the processes
 * follow. Nuevo creates the tables, forms and processes alike and gives them their fixed
 * identifiers. Callers reach the results through the public pointers and lists.
 */
#pragma once
#include "../platform/sample/piezas/procesotexto.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/forms/control.h"
#include "model/vcmapobjdetabla.h"

// Creates a large solution in the registry, locked for editing:
// - tables T0, T1... with 50 fields (ID, NAME, C2...), each linked to the table before
// - for each table a folder with ten forms F0_0, F0_1... of 40 controls
// - 500 processes P0, P1... of 60 lines, and the process LARGO of 5,000
// nEscala 10: a tenth of the tables, forms and processes.
struct SolucionGrande
{
    // Both boxes come from the registry, and this structure has no destructor that would release
    // them.
    VCMapCajaDatos *pDatos;
    VCMapCajaAplicacion *pAplicacion;
    QList<VCMapObjeto *> tablas, formularios, procesos;
    // Not contained in procesos.
    VCMapObjeto *pLargo;

    // nEscala must be at least 1, as it divides. With 1 there are 200 tables, 2,000 forms and 500
    // processes; with 10 there are 20, 200 and 50. LARGO keeps its size.
    explicit SolucionGrande(VCSitio const *pSitio = nullptr, int nEscala = 1)
        : pDatos(GetEstibador()->NewCajaDatos(pSitio)), pAplicacion(GetEstibador()->NewCajaAplicacion(pSitio))
    {
        pDatos->m_szNombre = QStringLiteral("Datos");
        pAplicacion->m_szNombre = QStringLiteral("Grande");
        // Four parallel lists: the same position in each describes the same inherited box, so they
        // must grow together.
        pAplicacion->m_aIDCajasHeredadas.append(pDatos->m_szID);
        pAplicacion->m_aNombresCajasHeredadas.append(pDatos->m_szNombre);
        pAplicacion->m_aVersionesCajasHeredadas.append(QString());
        pAplicacion->m_aCajasHeredadas.append(pDatos);
        for (int n = 0; n < 200 / nEscala; n++) {
            AddTabla(n);
            VCProyectoCarpeta *pCarpeta = pAplicacion->m_carpetaProyecto.NewCarpeta();
            pCarpeta->m_szTitulo = QStringLiteral("Tabla %1").arg(n);
            // Set before the forms are created, so that they go into this folder. It is cleared
            // after the loop to keep the processes out of the last one.
            pAplicacion->m_pItemProyectoActual = pCarpeta;
            for (int i = 0; i < 10; i++)
                formularios.append(NuevoFormulario(tablas.last(), QStringLiteral("F%1_%2").arg(n).arg(i)));
        }
        pAplicacion->m_pItemProyectoActual = nullptr;
        for (int n = 0; n < 500 / nEscala; n++)
            procesos.append(NuevoProceso(QStringLiteral("P%1").arg(n), 60));
        pLargo = NuevoProceso(QStringLiteral("LARGO"), 5000);
    }

    // Sets the identifier directly: no other object refers to the new one yet.
    static VCMapObjeto *Nuevo(VCMapCaja *pCaja, EMITipoMapObjeto eTipo, QString const &szID)
    {
        VCMapObjeto *pObjeto = pCaja->NewObjeto(eTipo);
        // Kept before the change, because the project folder needs the old identifier as well as
        // the new one to update its entry.
        const VCIdentificadorPrimario idInicial = pObjeto->GetIdentificador();
        pObjeto->SetIdentificadorOnly(VCIdentificadorPrimario(szID), true);
        pCaja->m_carpetaProyecto.OnChangeIDMapObjeto(eTipo, idInicial, pObjeto->GetIdentificador());
        pObjeto->SetNombre(szID.toLower());
        return pObjeto;
    }

    VCMapObjeto *NuevoFormulario(VCMapObjeto const *pTabla, QString const &szID) const
    {
        VCMapObjeto *pFormulario = Nuevo(pAplicacion, EMITipoMapObjeto::Formulario, szID);
        static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(pTabla->GetFullID());
        for (int n = 0; n < 40; n++) {
            // Two controls share a field, and field 0 (ID) is skipped: n = 0 and 1 use field 1, n
            // = 38 and 39 use field 20. Even n makes the label at x = 10, odd n the edit control
            // at x = 140, in rows 30 apart.
            VCMapObjeto const *pCampo = pTabla->GetSublista(EMITipoMapObjeto::Campo)->at(n / 2 + 1);
            int nAncho = 0, nAlto = 0;
            NewMapControlDeCampo(pFormulario, n % 2 ? EMITipoControl::EdicionAlfabetica : EMITipoControl::NombreDeCampo, pCampo,
                                 '#' + pCampo->GetIdentificador().GetBytes(), 10 + n % 2 * 130, 10 + n / 2 * 30, 120, &nAncho, &nAlto);
        }
        return pFormulario;
    }

private:
    void AddTabla(int nTabla)
    {
        VCMapObjeto *pTabla = Nuevo(pDatos, EMITipoMapObjeto::Tabla, QStringLiteral("T%1").arg(nTabla));
        CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
        CrearCampoNombre(pTabla);
        for (int n = 2; n < 49; n++)
            CrearCampo(pTabla, EMITipoCampo::Alfa256, QStringLiteral("C%1").arg(n));
        CrearIndiceCodigo(pTabla);
        // The new table is appended only afterwards, so last() is still the table before. T0 gets
        // no link.
        if (!tablas.isEmpty())
            CrearEnlace(tablas.last(), pTabla, true);
        tablas.append(pTabla);
    }

    VCMapObjeto *NuevoProceso(QString const &szID, int nLineas) const
    {
        VCMapObjeto *pProceso = Nuevo(pAplicacion, EMITipoMapObjeto::Proceso, szID);
        // The text below uses N, so the variable is created first.
        pProceso->NewObjeto(EMITipoMapObjeto::Variable)->SetIdentificadorOnly(VCIdentificadorPrimario("N"), true);
        const QByteArray baCinco("Rem | a step\nIf | N > 3\n SetVariableLocal | N | N + 1\n SetVariableLocal | N | N * 2\nSetVariableLocal | N | N - 1\n");
        // The block has five lines: 60 lines take 12 copies and 5,000 take 1,000. Other numbers
        // are rounded down to a multiple of five.
        EscribeProceso(pProceso, baCinco.repeated(nLineas / 5));
        return pProceso;
    }
};
