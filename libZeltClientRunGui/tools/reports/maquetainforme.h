#pragma once
#include "formula/vcvalorformula.h"
#include "planinforme.h"
#include "vcinformesectioninfo.h"
#include <functional>

class QPainter;
class VCMotivoFallo;
class VCProcesadorListaClient;
class VCProgressModalDialog;

// The page that is being filled.
struct VCInformePageInfo
{
    QRect m_rect;
    int m_nY = 0;                                         // position of the next section
    int m_nLibre = 0;
    int m_nLibreAlEmpezar = 0;
    bool m_bVacia = true;                                 // true: only has page headers and footers yet
    std::vector<VCInformeSectionInfo> m_pies;             // painted when the page is full
};

// Goes through the records of a report, and fills one page after another with sections. Keeps only one page in memory. The
// first pass counts the pages and finds out whether all records can be read; the second one paints. Sections are painted
// with the record and the totals at the time when they are added to the page.
class VCMaquetaInforme
{
public:
    // rectPagina returns the area of page n, from 0. Each pass advances pProgreso, which
    // can be null, by the number of records.
    VCMaquetaInforme(VCPlanInforme const &plan, VCProcesadorListaClient &lista, std::function<QRect(int)> rectPagina,
                     VCProgressModalDialog *pProgreso = nullptr);

    bool Cuenta();                                        // false: cancelled, or a record can't be read (shows a message)
    int GetPaginas() const { return m_nPaginas; }
    // Paints pages nPrimera to nUltima, and calls nuevaHoja() between them. False: like Cuenta(), or there is no new sheet.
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
    int GetAltoConLosSuyos(size_t nAnotada);              // with the sections that must be on the same page
    int GetAltoDePies();                                  // for the groups that end with the current record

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
    bool SePinta() const;                                 // true: the current page is one of those to paint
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
    bool m_bAcabada = false;                              // the last page to paint is done, or there is no new sheet
    bool m_bSinHoja = false;
    bool m_bFallo = false;                                // a record couldn't be read again
    VCMotivoFallo const *m_pMotivo = nullptr;             // failures of this pass

    std::unique_ptr<VCInformePageInfo> m_pPagina;         // null between two pages
    int m_nPaginas = 0;                                   // pages begun in this pass
    unsigned int m_nFicha = 0;                            // place of the current record in the list
    std::vector<VCValorFormula> m_ultimos;                // value of each grouping's field in the open group
    std::vector<VCPlanSeccionInforme const *> m_anotadas; // visible sections that wait for the record's calculations
    // Record and totals for page footers: those of the last detail or footer before them, or
    // of the group whose header begins the page.
    unsigned int m_nFichaPie = 0;
    Valores m_valoresPie;
    Valores m_valoresCabecera;                            // totals before the first record of the last opened group
};
