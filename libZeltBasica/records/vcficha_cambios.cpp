#include "vcficha.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "records/vcregistro.h"
#include <QScopedValueRollback>

VCDato VCFicha::Calcula(VCFormula const &formula)
{
    return m_pCalculador ? m_pCalculador->Calcular(formula) : VCDato();
}

// Returns true if a stored record points to its stored master again, after the user had chosen another one, and if all
// other fields that determine the dependent field have their stored values, too.
bool VCFicha::VuelveALoGuardado(int nMaestro, VCMapObjeto const *pDependiente)
{
    if (!m_bLimpiarPunterosHijos || !GetDir() || GetTipoCampoPuntero(GetMapCampo(nMaestro)) != EMITipoCampoPuntero::Maestro)
        return false;
    const QList<VCIdentificadorPrimario> campos = TieneContenidoInicialCampo(pDependiente)
        ? GetContenidoInicialCampo(pDependiente).GetCampos() : QList<VCIdentificadorPrimario> {GetIDCampoPadre(pDependiente)};
    return std::none_of(campos.begin(), campos.end(), [this](VCIdentificadorPrimario const &id) {
        return HaCambiado(GetNumeroCampo(id)) || HaCambiadoFichaMaestro(GetNumeroCampo(id));
    });
}

// Updates the fields that depend on a changed field. Each change calls this again, until nothing changes any more.
void VCFicha::OnChangeCampo(int nCampo)
{
    if (!m_bPropagarCambios)
        return;
    // Fields can depend on each other and still reach final values. The limits only stop changes that never end.
    VCMapObjeto const *pTabla = m_pRegistro->GetMapTabla();
    VCFormatoTabla const &formato = VCFormatoTabla::De(pTabla);
    if (!m_nProfundidad)
        m_nCambios = 0;
    if (m_nProfundidad > qMax(100, 2 * formato.m_campos.size()) || m_nCambios >= 100000)
        return;
    m_nCambios++;
    const QScopedValueRollback profundidad(m_nProfundidad, m_nProfundidad + 1);

    const QVector<int> dependientes = formato.GetDependientes(pTabla, nCampo);
    for (int i : dependientes) {
        VCMapObjeto const *pCampo = GetMapCampo(i);
        if (!pCampo)
            continue;
        const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
        if (EsCampoFormula(GetTipoCampo(pCampo)) || eEnlace == EMITipoCampoPuntero::IndirectoVirtual
            || eEnlace == EMITipoCampoPuntero::SingularPorPosicion || eEnlace == EMITipoCampoPuntero::SingularPorIndice
            || eEnlace == EMITipoCampoPuntero::MaestroExtension) {
            OnChangeCampo(i);                                // computed when read: update only what depends on it
        } else if (eEnlace == EMITipoCampoPuntero::IndirectoReal) {
            PonPunteroIndirecto(i);
        } else if (m_bMismoMaestro) {
            continue;
        } else if (VuelveALoGuardado(nCampo, pCampo)) {
            DejarComoEstaba(i);
            OnChangeCampo(i);
        } else if (TieneContenidoInicialCampo(pCampo)) {
            if (!m_bIniciandoContenidos || i < nCampo)       // later fields are set by the caller's loop
                InitContenido(i);
        } else if (m_bLimpiarPunterosHijos) {
            m_pRegistro->ClearCampo(i);
            OnChangeCampo(i);
        }
    }
}

void VCFicha::PonPunteroIndirecto(int nCampo)
{
    if (!GetIndicePuntero(nCampo))
        return;
    QByteArray clave;
    if (!CalcularCampoPunteroIndirecto(nCampo, clave))
        clave.clear();                                       // no record can have this key: the field points to none
    m_pRegistro->SetCampoFromBuffer(nCampo, clave);
    OnChangeCampo(nCampo);
}

bool VCFicha::InitContenidos()
{
    m_bContenidosIniciados = true;
    if (!m_pRegistro)
        return false;
    const QScopedValueRollback iniciando(m_bIniciandoContenidos, true);
    const bool bCodigoAutomatico = m_pRegistro->InitContenidos();
    for (int i = 0; VCMapObjeto const *pCampo = GetMapCampo(i); i++) {
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::IndirectoReal)
            PonPunteroIndirecto(i);
        else if (TieneContenidoInicialCampo(pCampo))
            SetCampo(i, Calcula(GetContenidoInicialCampo(pCampo)));
    }
    return bCodigoAutomatico;
}

void VCFicha::InitContenido(int nCampo)
{
    VCMapObjeto const *pCampo = GetMapCampo(nCampo);
    if (!pCampo || !TieneContenidoInicialCampo(pCampo))
        return;
    VCDato dato = Calcula(GetContenidoInicialCampo(pCampo)), actual;
    GetCampo(nCampo, actual);
    if (dato == actual)
        return;
    if (EsCampoTextual(nCampo)) {
        SetCampo(nCampo, dato);
        return;
    }
    // Compares what is stored: decimals that the field cuts off don't count as a change.
    QByteArray antes, despues;
    m_pRegistro->GetCampoBuffer(nCampo, antes);
    m_pRegistro->SetCampo(nCampo, dato);
    m_pRegistro->GetCampoBuffer(nCampo, despues);
    if (antes != despues)
        OnChangeCampo(nCampo);
}

void VCFicha::CalculaContenidoIncialCamposDependientes()
{
    if (!m_pRegistro)
        return;
    const QScopedValueRollback iniciando(m_bIniciandoContenidos, true);
    for (int i = 0; VCMapObjeto const *pCampo = GetMapCampo(i); i++) {
        if (TieneContenidoInicialCampo(pCampo) && DependeDeOtrosCampos(pCampo))
            SetCampo(i, Calcula(GetContenidoInicialCampo(pCampo)));
    }
}
