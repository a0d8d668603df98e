#pragma once
#include <QRect>
#include <memory>
#include <vector>

class QPaintDevice;
class QPainter;
class QString;
class QTextDocument;
class VCProcesadorListaClient;
struct VCPlanControlInforme;
struct VCPlanSeccionInforme;

// A control of a section, or the part of it that is printed on one page.
struct VCInformeItemInfo
{
    VCPlanControlInforme const *m_pControl;               // belongs to the plan
    QRect m_rect;                                         // in the section
    int m_nPrimeraLinea = 0;                              // first line of this part, in the whole text
    int m_nUltimaLinea = -1;                              // last line of this part; -1: to the end
    int m_nDesde = 0;                                     // rich text: position where this part begins
    int m_nAltoConsumido = 0;                             // height that the previous page has printed
};

// A section of a report for the current record of the list. Its texts are read from this record whenever they are needed.
class VCInformeSectionInfo
{
public:
    VCInformeSectionInfo(VCPlanSeccionInforme const &plan, VCProcesadorListaClient &lista, QPaintDevice *pDevice);

    void MoveTo(int x, int y) { m_rect.moveTo(x, y); }
    QString CalcularContenidoItem(int n) const;
    void CalcularRectVariablesItems();                    // adjusts texts with variable height
    void GetItemsAfectadosPor(int n, std::vector<int> &afectados) const;     // items below item n, and below these
    void CambiarAlturaItemMoverAfectados(int n, int nDelta);
    // Keeps the part above nAlto and returns the rest, which can be without items. Null: nothing can be kept. bEntera:
    // nAlto is the height of a whole page, so texts that have grown are always split.
    std::unique_ptr<VCInformeSectionInfo> PartirSeccion(int nAlto, bool bEntera);
    void print(QPainter *pPainter) const;

    VCPlanSeccionInforme const &m_plan;
    QRect m_rect;                                         // on the page
    std::vector<VCInformeItemInfo> m_items;

private:
    VCInformeSectionInfo(VCInformeSectionInfo const &otra, std::vector<VCInformeItemInfo> items);
    bool PartirItem(VCInformeItemInfo &item, int n, int nAlto, bool bEntera, VCInformeItemInfo &resto) const;
    std::unique_ptr<QTextDocument> CreaDocumento(int n) const;
    int GetAltoNecesario(int n) const;
    int GetFondo() const;                                 // bottom of the lowest item
    void PintaItem(QPainter *pPainter, int n, QRect const &rect) const;

    VCProcesadorListaClient &m_lista;
    QPaintDevice *m_pDevice;                              // not owned
};
