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

// A control of a section, or the part of it that falls on one page.
struct VCInformeItemInfo
{
    VCPlanControlInforme const *m_pControl;               // the plan's
    QRect m_rect;                                         // in the section
    int m_nPrimeraLinea = 0;                              // of its whole text
    int m_nUltimaLinea = -1;                              // -1: up to the end
    int m_nDesde = 0;                                     // of a rich text: where it goes on
    int m_nAltoConsumido = 0;                             // what the page before has printed of it
};

// A section of a report for one record, the list's current one: its texts are read from there whenever they are needed.
class VCInformeSectionInfo
{
public:
    VCInformeSectionInfo(VCPlanSeccionInforme const &plan, VCProcesadorListaClient &lista, QPaintDevice *pDevice);

    void MoveTo(int x, int y) { m_rect.moveTo(x, y); }
    QString CalcularContenidoItem(int n) const;
    void CalcularRectVariablesItems();                    // texts of variable height take what they need
    void GetItemsAfectadosPor(int n, std::vector<int> &afectados) const;     // those below it, and below those
    void CambiarAlturaItemMoverAfectados(int n, int nDelta);
    // Keeps what lies above that height and answers the rest, perhaps without items; null when nothing can be kept. bEntera:
    // a whole page is no longer than that, so that texts that have grown are split in any case.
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
    int GetFondo() const;                                 // of the lowest item
    void PintaItem(QPainter *pPainter, int n, QRect const &rect) const;

    VCProcesadorListaClient &m_lista;
    QPaintDevice *m_pDevice;                              // not owned
};
