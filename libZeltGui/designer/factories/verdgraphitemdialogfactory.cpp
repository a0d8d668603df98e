#include "verdgraphitemdialogfactory.h"
#include "report/definition/veradizolog.h"
#include "report/items/veradizographitem.h"

VERDGraphItemDialogFactory::~VERDGraphItemDialogFactory()
{
    qCDebug(veradizoLog, "delete VERDGraphItemDialogFactory");
}

void VERDGraphItemDialogFactory::afterUpdateData(VERadizoItem *item)
{
    const QString classID = item->parameter(QStringLiteral("classID")).toString();
    if (!classID.isEmpty() && item->objectType() == VERadizoItem::Graph)
        static_cast<VERadizoGraphItem *>(item)->graphData()->classID = classID;
}
