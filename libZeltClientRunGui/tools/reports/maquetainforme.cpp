/*
 * Turns the records of a list into filled pages. Cuenta and Imprime both run Recorre, which only
 * counts while m_pPainter is null. For each record, CalculaSecciones closes and opens groups,
 * notes the visible sections in m_anotadas, updates the totals, and then places the sections
 * through ColocaAnotadas, Coloca and AddSection. The steps share the current record and the run
 * variables of m_lista, so after another record is read, the current one must be read again before
 * its formulas are evaluated. Cuenta has to run before Imprime, because it leaves the number of
 * pages in the calculator.
 */
#include "maquetainforme.h"
#include "formula/vccalculador.h"
#include "graphics/vcdrawer.h"
#include "model/values/vcimagen.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "session/vcmotivofallo.h"
#include <QCoreApplication>

VCMaquetaInforme::VCMaquetaInforme(VCPlanInforme const &plan, VCProcesadorListaClient &lista, std::function<QRect(int)> rectPagina,
                                   VCProgressModalDialog *pProgreso)
    : m_plan(plan)
    , m_lista(lista)
    , m_rectPagina(std::move(rectPagina))
    , m_pProgreso(pProgreso)
{
}

// If sections depend on the number of pages, counts again until it remains the same, at most four times.
bool VCMaquetaInforme::Cuenta()
{
    m_pPainter = nullptr;
    // -1 can't be a number of pages, so at least one pass is made. For example, a first pass with
    // a total of 0 counts 10 pages, the second uses 10 and counts 11, and the third uses 11,
    // counts 11 and ends the loop.
    int nAntes = -1;
    for (int nVuelta = 0; nVuelta < 4 && m_nPaginas != nAntes; nVuelta++) {
        nAntes = m_nPaginas;
        m_lista.m_pCalculador->SetVariableSistema(VCCalculador::ePageLast, unsigned(nAntes));
        if (!Recorre())
            return false;
        if (!m_plan.m_bUsaTotalPaginas)
            break;
    }
    // The last pass may have run with an older total, but Imprime needs the final one.
    m_lista.m_pCalculador->SetVariableSistema(VCCalculador::ePageLast, unsigned(m_nPaginas));
    return true;
}

bool VCMaquetaInforme::Imprime(QPainter *pPainter, int nPrimera, int nUltima, std::function<bool()> nuevaHoja)
{
    m_pPainter = pPainter;
    m_nPrimera = nPrimera;
    m_nUltima = nUltima;
    m_nuevaHoja = std::move(nuevaHoja);
    // A missing sheet ends Recorre early but without an error, so it is tested apart.
    return Recorre() && !m_bSinHoja;
}

bool VCMaquetaInforme::Recorre()
{
    m_pPagina.reset();
    m_nPaginas = 0;
    m_bAcabada = m_bSinHoja = m_bFallo = false;
    m_anotadas.clear();
    // Totals left by the previous pass would otherwise be added to those of this one.
    LimpiarCalculos();
    m_nFichaPie = 0;
    m_valoresPie = GuardarCalculos();
    VCMotivoFallo motivo;                                 // a failure ends the report: unread masters would look like empty ones
    m_pMotivo = &motivo;
    const bool bLeidas = CalculaSecciones() && !m_bFallo;
    // CalculaSecciones leaves the last page open. Painting its footers can read a record, so the
    // error is tested after this.
    if (bLeidas)
        CerrarPagina();
    m_pMotivo = nullptr;
    if (bLeidas && !motivo.GetError())
        return true;
    if (!m_pProgreso || !m_pProgreso->wasCanceled())
        motivo.Avisa(QCoreApplication::translate("VCImpresorInformes", "Error de lectura al calcular informe"));
    return false;
}

// --- Records -----------------------------------------------------------------------------------------------------------

bool VCMaquetaInforme::SeCancela(unsigned int nFicha) const
{
    constexpr unsigned int nFichasPorPaso = 64;           // each step also handles events, which takes time
    if (!m_pProgreso || nFicha % nFichasPorPaso)
        return false;
    // Painting fills the second half of the bar: with a maximum of 1000, record 64 gives 64 while
    // counting and 564 while painting.
    m_pProgreso->setValue(int(nFicha) + (m_pPainter ? m_pProgreso->maximum() / 2 : 0));
    return m_pProgreso->wasCanceled();
}

bool VCMaquetaInforme::LeerFicha(unsigned int nFicha)
{
    // Set even if the read fails, so this is the last record asked for, not necessarily the one
    // that is loaded. A place beyond the list, or an entry of 0, counts as a failure.
    m_nFicha = nFicha;
    VCTabladir const &tabladir = m_lista.GetTabladir();
    const unsigned int nDir = nFicha < tabladir.GetCuenta() ? tabladir.GetDir(nFicha) : 0;
    return nDir != 0 && m_lista.LeerFicha(nDir);
}

// Returns the level of the outermost open group to which the current record doesn't belong. If it
// belongs to all, returns the number of levels.
int VCMaquetaInforme::GetNivelCambiado()
{
    for (size_t n = 0; n < m_plan.m_agrupamientos.size(); n++) {
        // A grouping without a field has nothing to compare. It opens with the first record, and
        // again when a group outside it changes.
        if (VCFormula const *pCampo = m_plan.m_agrupamientos[n].pCampo) {
            if (!m_ultimos[n].Igual(m_lista.CalcularValor(*pCampo)))
                return int(n);
        }
    }
    return int(m_plan.m_agrupamientos.size());
}

// Adds the footers of the groups from level nDesde on, the innermost first. nFicha is the last
// record of these groups. False: it can't be read.
bool VCMaquetaInforme::CierraNiveles(int nDesde, unsigned int nFicha)
{
    // n is one more than the level, because an unsigned counter can't go below 0. With three
    // levels and nDesde 1, levels 2 and 1 are closed.
    for (size_t n = m_plan.m_agrupamientos.size(); n > size_t(nDesde); n--) {
        Secciones const &pies = m_plan.m_agrupamientos[n - 1].pies;
        if (pies.empty())
            continue;
        // The next record may have been read already to compare it, so the footers need theirs
        // back. The totals are still right, as DoCalculosLinea hasn't run for the next record yet.
        if (m_nFicha != nFicha && !LeerFicha(nFicha))
            return false;
        AnotaVisibles(pies);
        ColocaAnotadas();
    }
    return true;
}

void VCMaquetaInforme::AnotaVisibles(Secciones const &secciones)
{
    for (VCPlanSeccionInforme const &plan : secciones) {
        if (EsVisible(plan))
            m_anotadas.push_back(&plan);
    }
}

int VCMaquetaInforme::GetAlto(VCPlanSeccionInforme const &plan) const
{
    const bool bVariable = std::any_of(plan.controles.begin(), plan.controles.end(), [](auto const &control) { return control.bAlturaVariable; });
    return bVariable ? CalculaSeccion(plan).m_rect.height() : plan.size.height();
}

int VCMaquetaInforme::GetAltoDePies()
{
    const unsigned int nFicha = m_nFicha;
    // 0 closes all groups, as after the last record. Otherwise the next record shows which groups
    // end; if it can't be read, no footers are counted.
    size_t nCierra = 0;
    if (nFicha + 1 < m_lista.GetTabladir().GetCuenta()) {
        nCierra = LeerFicha(nFicha + 1) ? size_t(GetNivelCambiado()) : m_plan.m_agrupamientos.size();
        // Goes back before the footers are evaluated, because they depend on the current record.
        // LeerFicha stands first so that it runs even if m_bFallo is already set.
        m_bFallo = !LeerFicha(nFicha) || m_bFallo;
    }
    int nAlto = 0;
    for (size_t n = nCierra; n < m_plan.m_agrupamientos.size() && !m_bFallo; n++) {
        for (VCPlanSeccionInforme const &pie : m_plan.m_agrupamientos[n].pies)
            nAlto += EsVisible(pie) ? GetAlto(pie) : 0;
    }
    return nAlto;
}

// The header of a group stays on the page of its first record, or of the part that can be split off. The footer of a
// group stays on the page of its last record.
int VCMaquetaInforme::GetAltoConLosSuyos(size_t nAnotada)
{
    using S = EMITipoSeccionInforme;
    int nAlto = 0;
    for (size_t n = nAnotada; n < m_anotadas.size(); n++) {
        VCPlanSeccionInforme const &plan = *m_anotadas[n];
        // A section that can be split counts with its designed height at most, so a long text
        // doesn't force a new page.
        nAlto += plan.bPuedePartirse ? qMin(GetAlto(plan), plan.size.height()) : GetAlto(plan);
        // A header leads on to the next section. A detail ends the sum, unless it is the last
        // section noted and can't be split: headers of 40 and 30 with such a detail of 50 give
        // 120, and the group footers are considered too.
        if (plan.eTipo != S::CabeceraDeAgrupamiento && (plan.bPuedePartirse || n + 1 < m_anotadas.size()))
            return nAlto;
    }
    // Reads the next record only if the footers might not fit.
    int nPies = 0;
    for (VCPlanInforme::Agrupamiento const &grupo : m_plan.m_agrupamientos) {
        for (VCPlanSeccionInforme const &pie : grupo.pies)
            nPies += pie.size.height();
    }
    // The designed heights are doubled to leave room for footers that grow. With nAlto 120 and
    // nPies 60, the next record isn't read if at least 240 is free.
    return nPies && nAlto + 2 * nPies > m_pPagina->m_nLibre ? nAlto + GetAltoDePies() : nAlto;
}

void VCMaquetaInforme::ColocaAnotadas()
{
    using S = EMITipoSeccionInforme;
    for (size_t n = 0; n < m_anotadas.size(); n++) {
        VCPlanSeccionInforme const &plan = *m_anotadas[n];
        const bool bConOtras = plan.eTipo == S::CabeceraDeAgrupamiento || (plan.eTipo == S::Detalle && !plan.bPuedePartirse);
        if (bConOtras && m_pPagina && !m_pPagina->m_bVacia && !m_plan.m_agrupamientos.empty()) {
            const int nAlto = GetAltoConLosSuyos(n);
            // Changes the page only if the whole block fits on a new one. With 100 free of 1000, a
            // block of 250 moves, but one of 1200 stays, since it would be divided there too.
            if (nAlto > m_pPagina->m_nLibre && nAlto <= m_pPagina->m_nLibreAlEmpezar)
                CerrarPagina();
        }
        Coloca(plan);
    }
    m_anotadas.clear();
}

// Whether a header is visible is computed before the totals include its first record. It
// is printed with the totals after that.
bool VCMaquetaInforme::CalculaSecciones()
{
    const int nNiveles = int(m_plan.m_agrupamientos.size());
    const unsigned int nFichas = m_lista.GetTabladir().GetCuenta();
    m_ultimos.assign(size_t(nNiveles), VCValorFormula());
    unsigned int nLeidas = 0;
    // m_bAcabada is tested between records. Sections of the current record that come after the
    // last page to paint are still placed, but SePinta keeps them from being painted.
    for (unsigned int i = 0; i < nFichas && !m_bAcabada && !m_bFallo; i++) {
        if (m_pMotivo->GetError() || SeCancela(i))
            return false;
        if (i >= nLeidas)
            nLeidas = m_lista.OptimizaLecturas(i);
        if (!LeerFicha(i))
            return false;
        int nAbre = 0;
        if (i == 0) {
            AnotaVisibles(m_plan.m_cabecerasInforme);
        } else {
            nAbre = GetNivelCambiado();
            // CierraNiveles may have gone back to record i - 1 for the footers, so record i is
            // read again before its headers are evaluated.
            if (!CierraNiveles(nAbre, i - 1) || (m_nFicha != i && !LeerFicha(i)))
                return false;
        }
        for (int n = nAbre; n < nNiveles; n++) {
            VCPlanInforme::Agrupamiento const &grupo = m_plan.m_agrupamientos[size_t(n)];
            if (grupo.pCampo)
                m_ultimos[size_t(n)] = m_lista.CalcularValor(*grupo.pCampo);
            // Emptied before the visibility of the headers is evaluated, so that they don't see
            // the sums of the previous group.
            DoCalculosReinitCabAgrupa(n);
            AnotaVisibles(grupo.cabeceras);
        }
        if (nAbre < nNiveles && !m_plan.m_piesPagina.empty())
            m_valoresCabecera = GuardarCalculos();
        // Runs after the footers of the closed groups are placed, whose totals must not include
        // this record, and before the new sections are, whose totals must.
        DoCalculosLinea();
        AnotaVisibles(m_plan.m_detalles);
        ColocaAnotadas();
    }
    // Without records nothing is placed and the report has 0 pages. The test also keeps nFichas -
    // 1 from wrapping round.
    if (nFichas && !m_bAcabada) {
        if (!CierraNiveles(0, nFichas - 1))
            return false;
        AnotaVisibles(m_plan.m_piesInforme);
        ColocaAnotadas();
    }
    return true;
}

// --- Calculations ------------------------------------------------------------------------------------------------------

void VCMaquetaInforme::Vacia(VCPlanCalculoInforme const &calculo)
{
    VCRunVariables *pVariables = m_lista.m_pRunVariables.get();
    if (VCDato const *pDato = pVariables ? pVariables->BuscaDato(calculo.idVariable, calculo.nPista) : nullptr)
        pVariables->PonValor(calculo.idVariable, calculo.nPista, VCValorFormula::VacioDeTipo(pDato->GetTipo()));
}

void VCMaquetaInforme::LimpiarCalculos()
{
    for (VCPlanCalculoInforme const &calculo : m_plan.m_calculos)
        Vacia(calculo);
}

void VCMaquetaInforme::DoCalculosReinitCabAgrupa(int nNivel)
{
    for (VCPlanCalculoInforme const &calculo : m_plan.m_calculos) {
        // CalculaSecciones calls this for the opened level and those inside it, so a change of
        // level 0 also resets the totals of level 1. A nReinicio of -1 matches no level, and that
        // total runs through the whole report.
        if (calculo.bAcumulado && calculo.nReinicio == nNivel)
            Vacia(calculo);
    }
}

void VCMaquetaInforme::DoCalculosLinea()
{
    VCRunVariables *pVariables = m_lista.m_pRunVariables.get();
    for (VCPlanCalculoInforme const &calculo : m_plan.m_calculos) {
        VCDato const *pDato = pVariables ? pVariables->BuscaDato(calculo.idVariable, calculo.nPista) : nullptr;
        if (!pDato || !calculo.pFormula)
            continue;
        VCValorFormula valor = m_lista.CalcularValor(*calculo.pFormula);
        if (calculo.bAcumulado) {
            VCValorFormula suma(*pDato);
            suma.Suma(valor);
            valor = std::move(suma);
        }
        pVariables->PonValor(calculo.idVariable, calculo.nPista, valor);
    }
}

VCMaquetaInforme::Valores VCMaquetaInforme::GuardarCalculos() const
{
    Valores valores;
    valores.reserve(m_plan.m_calculos.size());
    for (VCPlanCalculoInforme const &calculo : m_plan.m_calculos) {
        VCDato const *pDato = m_lista.m_pRunVariables ? m_lista.m_pRunVariables->BuscaDato(calculo.idVariable, calculo.nPista) : nullptr;
        // A missing variable also gets an entry, because RecuperarCalculos matches values and
        // calculations by position.
        valores.push_back(pDato ? VCValorFormula(*pDato) : VCValorFormula());
    }
    return valores;
}

void VCMaquetaInforme::RecuperarCalculos(Valores const &valores)
{
    size_t n = 0;
    for (VCPlanCalculoInforme const &calculo : m_plan.m_calculos) {
        if (m_lista.m_pRunVariables)
            m_lista.m_pRunVariables->PonValor(calculo.idVariable, calculo.nPista, valores[n]);
        n++;
    }
}

// --- Pages -------------------------------------------------------------------------------------------------------------

bool VCMaquetaInforme::EsVisible(VCPlanSeccionInforme const &plan) const
{
    return !plan.pVisible || m_lista.CalcularValor(*plan.pVisible).EsCierto();
}

VCInformeSectionInfo VCMaquetaInforme::CalculaSeccion(VCPlanSeccionInforme const &plan) const
{
    VCInformeSectionInfo seccion(plan, m_lista, m_plan.m_pDevice);
    seccion.CalcularRectVariablesItems();
    return seccion;
}

bool VCMaquetaInforme::SePinta() const
{
    // m_nPaginas already includes the current page, while m_nPrimera and m_nUltima start at 0: on
    // the third page nPagina is 2.
    const int nPagina = m_nPaginas - 1;
    return m_pPainter && !m_bSinHoja && nPagina >= m_nPrimera && nPagina <= m_nUltima;
}

void VCMaquetaInforme::CrearPagina()
{
    const int nPagina = m_nPaginas++;
    m_lista.m_pCalculador->SetVariableSistema(VCCalculador::ePageCurrent, unsigned(m_nPaginas));
    // The first page to paint needs no new sheet. For pages 2 to 4, m_nuevaHoja is called before 3
    // and before 4.
    if (m_pPainter && nPagina > m_nPrimera && nPagina <= m_nUltima && !m_bSinHoja)
        m_bSinHoja = !m_nuevaHoja();
    m_pPagina = std::make_unique<VCInformePageInfo>();
    m_pPagina->m_rect = m_rectPagina(nPagina);
    m_pPagina->m_nY = m_pPagina->m_rect.top();
    m_pPagina->m_nLibre = m_pPagina->m_rect.height();
    if (m_plan.m_pFondo && SePinta())
        VCDrawer::DrawImage(m_pPainter, m_pPagina->m_rect, m_plan.m_eAspectoFondo, m_plan.m_pFondo->GetImage());
    for (VCPlanSeccionInforme const &plan : m_plan.m_cabecerasPagina) {
        if (EsVisible(plan)) {
            VCInformeSectionInfo seccion = CalculaSeccion(plan);
            AddSection(seccion);
        }
    }
    // All page footers are at the same position, although the height of each is subtracted from the
    // page. Existing reports were designed for this.
    for (VCPlanSeccionInforme const &plan : m_plan.m_piesPagina) {
        if (!EsVisible(plan))
            continue;
        // Measured now to reserve the space, but painted by PintaPies when the page is closed.
        VCInformeSectionInfo seccion = CalculaSeccion(plan);
        seccion.MoveTo(m_pPagina->m_rect.left(), m_pPagina->m_rect.bottom() - seccion.m_rect.height());
        m_pPagina->m_nLibre -= seccion.m_rect.height();
        m_pPagina->m_pies.push_back(std::move(seccion));
    }
    m_pPagina->m_nLibreAlEmpezar = m_pPagina->m_nLibre;
}

void VCMaquetaInforme::AddSection(VCInformeSectionInfo &seccion)
{
    using S = EMITipoSeccionInforme;
    seccion.MoveTo(m_pPagina->m_rect.left(), m_pPagina->m_nY);
    m_pPagina->m_nY += seccion.m_rect.height();
    m_pPagina->m_nLibre -= seccion.m_rect.height();
    const S eTipo = seccion.m_plan.eTipo;
    // Must be tested before m_bVacia changes. If no detail or footer follows on this page, its
    // page footers show the header's record and the totals before it.
    if (eTipo == S::CabeceraDeAgrupamiento && m_pPagina->m_bVacia) {
        m_nFichaPie = m_nFicha;
        m_valoresPie = m_valoresCabecera;
    }
    // Page headers don't count as content. Otherwise Coloca would begin one page after another for
    // a section that is too high and can't be split.
    if (eTipo != S::CabeceraDePagina)
        m_pPagina->m_bVacia = false;
    if (!m_plan.m_piesPagina.empty() && (eTipo == S::Detalle || eTipo == S::PieDeAgrupamiento || eTipo == S::PieDeInforme)) {
        m_nFichaPie = m_nFicha;
        m_valoresPie = GuardarCalculos();
    }
    if (SePinta())
        seccion.print(m_pPainter);
}

void VCMaquetaInforme::Coloca(VCPlanSeccionInforme const &plan)
{
    // A page is created only when a section needs it, so a page break after the last section
    // leaves no blank page.
    if (!m_pPagina)
        CrearPagina();
    auto pSeccion = std::make_unique<VCInformeSectionInfo>(CalculaSeccion(plan));
    // If PartirSeccion returns a rest with items, the first part is added here and the rest goes
    // on with the next page. If it returns null on a page with content, the whole section is tried
    // again on a new page. There a second null ends the loop, and the section is added although it
    // is too high.
    while (pSeccion->m_rect.height() > m_pPagina->m_nLibre) {
        std::unique_ptr<VCInformeSectionInfo> pResto = pSeccion->PartirSeccion(m_pPagina->m_nLibre, m_pPagina->m_bVacia);
        if (pResto && !pResto->m_items.empty())
            AddSection(*pSeccion);
        else if (pResto || m_pPagina->m_bVacia)
            break;                                        // only blank space remains, or the section exceeds a page
        CerrarPagina();
        CrearPagina();
        if (pResto)
            pSeccion = std::move(pResto);
    }
    AddSection(*pSeccion);
    if (plan.pSalto && m_lista.CalcularValor(*plan.pSalto).EsCierto())
        CerrarPagina();
}

void VCMaquetaInforme::PintaPies()
{
    const unsigned int nFicha = m_nFicha;
    const Valores valores = GuardarCalculos();
    // If the record for the footers can't be read, the page stays without them. The totals haven't
    // been changed yet, so they needn't be restored.
    if (nFicha != m_nFichaPie && !LeerFicha(m_nFichaPie))
        SendMensajeError(QCoreApplication::translate("VCImpresorInformes", "Error de lectura al imprimir informe"), VCGestorMensajes::Aviso);
    else {
        RecuperarCalculos(m_valoresPie);
        for (VCInformeSectionInfo const &pie : m_pPagina->m_pies)
            pie.print(m_pPainter);
        RecuperarCalculos(valores);
    }
    // The sections that follow need the record from before, so the pass can't go on without it.
    if (m_nFicha != nFicha && !LeerFicha(nFicha))
        m_bFallo = true;
}

void VCMaquetaInforme::CerrarPagina()
{
    if (!m_pPagina)
        return;
    const int nPagina = m_nPaginas - 1;
    if (SePinta() && !m_pPagina->m_pies.empty())
        PintaPies();
    m_pPagina.reset();
    // Records after the last page to paint needn't be read. A counting pass goes on to the end of
    // the list.
    if (m_pPainter && (nPagina >= m_nUltima || m_bSinHoja))
        m_bAcabada = true;
}
