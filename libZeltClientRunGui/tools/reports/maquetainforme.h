#pragma once
#include "formula/vcvalorformula.h"
#include "planinforme.h"
#include "vcinformesectioninfo.h"
#include <functional>

class QPainter;
class VCMotivoFallo;
class VCProcesadorListaClient;
class VCProgressModalDialog;

// One page that is being filled.
struct VCInformePageInfo
{
    QRect m_rect;
    int m_nY = 0;                                         // where the next section goes
    int m_nLibre = 0;
    int m_nLibreAlEmpezar = 0;
    bool m_bVacia = true;                                 // but for its header and footer
    std::vector<VCInformeSectionInfo> m_pies;             // painted when the page is full
};

// A pass over the records of a report, which fills one page after another with sections. Whatever the number of pages,
// only one is held: the first pass counts them and finds out whether all can be read, the second one paints. Each page is
// painted with the records, and the totals, as they are when it gets them.
class VCMaquetaInforme
{
public:
    // rectPagina: the place for page n, 0 the first.
    // Each pass moves pProgreso, which may be null, by as many steps as there are records.
    VCMaquetaInforme(VCPlanInforme const &plan, VCProcesadorListaClient &lista, std::function<QRect(int)> rectPagina,
                     VCProgressModalDialog *pProgreso = nullptr);

    bool Cuenta();                                        // false: a record can't be read, and the user was told; or he cancelled
    int GetPaginas() const { return m_nPaginas; }
    // Pages nPrimera to nUltima; nuevaHoja comes between them. False as before, and when there is no new sheet.
    bool Imprime(QPainter *pPainter, int nPrimera, int nUltima, std::function<bool()> nuevaHoja);

private:
    using Secciones = VCPlanInforme::Secciones;
    using Valores = std::vector<VCValorFormula>;

    // --- Records ---
    bool Recorre();
    bool CalculaSecciones();
    bool SeCancela(unsigned int nFicha) const;
    bool LeerFicha(unsigned int nFicha);
    int GetNivelCambiado();
    bool CierraNiveles(int nDesde, unsigned int nFicha);
    void AnotaVisibles(Secciones const &secciones);
    void ColocaAnotadas();
    int GetAlto(VCPlanSeccionInforme const &plan) const;
    int GetAltoConLosSuyos(size_t nAnotada);              // of a section with those that stay on its page
    int GetAltoDePies();                                  // of the groups that end with the current record

    // --- Calculations ---
    void LimpiarCalculos();
    void DoCalculosReinitCabAgrupa(int nNivel);
    void DoCalculosLinea();
    void Vacia(VCPlanCalculoInforme const &calculo);
    Valores GuardarCalculos() const;
    void RecuperarCalculos(Valores const &valores);

    // --- Pages ---
    VCInformeSectionInfo CalculaSeccion(VCPlanSeccionInforme const &plan) const;
    bool EsVisible(VCPlanSeccionInforme const &plan) const;
    bool SePinta() const;                                 // the page that was begun last
    void CrearPagina();
    void CerrarPagina();
    void Coloca(VCPlanSeccionInforme const &plan);
    void AddSection(VCInformeSectionInfo &seccion);
    void PintaPies();

    VCPlanInforme const &m_plan;
    VCProcesadorListaClient &m_lista;
    std::function<QRect(int)> m_rectPagina;
    VCProgressModalDialog *m_pProgreso;

    QPainter *m_pPainter = nullptr;                       // null while counting
    int m_nPrimera = 0, m_nUltima = 0;                    // the pages to paint
    std::function<bool()> m_nuevaHoja;
    bool m_bAcabada = false;                              // the last of them is done, or there is no new sheet
    bool m_bSinHoja = false;
    bool m_bFallo = false;                                // a record couldn't be read again
    VCMotivoFallo const *m_pMotivo = nullptr;             // of this pass

    std::unique_ptr<VCInformePageInfo> m_pPagina;         // null between two pages
    int m_nPaginas = 0;                                   // begun in this pass
    unsigned int m_nFicha = 0;                            // place of the current record in the list
    std::vector<VCValorFormula> m_ultimos;                // value of each grouping's field in the open group
    std::vector<VCPlanSeccionInforme const *> m_anotadas; // visible sections that wait for the record's calculations
    // What page footers show: the last detail or footer before them, or the group whose heading came first on the page.
    unsigned int m_nFichaPie = 0;
    Valores m_valoresPie;
    Valores m_valoresCabecera;                            // before the first record of the group that was opened last
};
