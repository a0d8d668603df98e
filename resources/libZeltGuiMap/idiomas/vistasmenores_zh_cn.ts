<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCMapColumnasEditView</name>
    <message>
        <source>Rejillas</source>
        <translation>表格</translation>
    </message>
    <message>
        <source>Mostrar las propiedades de la rejilla</source>
        <translation>显示表格属性</translation>
    </message>
    <message>
        <source>Añadir columna</source>
        <translation>添加列</translation>
    </message>
    <message>
        <source>Insertar columna</source>
        <translation>插入列</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Borrar columna</source>
        <translation>删除列</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>左移</translation>
    </message>
    <message>
        <source>Alt+Left</source>
        <translation>Alt+Left</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>右移</translation>
    </message>
    <message>
        <source>Alt+Right</source>
        <translation>Alt+Right</translation>
    </message>
</context>
<context>
    <name>VCMapLanzadoresActionEditor</name>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>移除</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Acciones disponibles</source>
        <translation>可用操作</translation>
    </message>
    <message>
        <source>Acciones seleccionadas</source>
        <translation>已选操作</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>分隔符</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>Esta seguro de eliminar el objeto %1: %2</source>
        <translation>确定要删除对象 %1：%2 吗？</translation>
    </message>
</context>
<context>
    <name>VCMapRejillaEditView</name>
    <message>
        <source>Mostrar/Ocultar cambiar alto de filas</source>
        <translation>显示/隐藏行高调整</translation>
    </message>
    <message>
        <source>Alto de título</source>
        <translation>标题高度</translation>
    </message>
    <message>
        <source>Ancho de título</source>
        <translation>标题宽度</translation>
    </message>
    <message>
        <source>Ancho de contenido</source>
        <translation>内容宽度</translation>
    </message>
    <message>
        <source>Redimensionar ancho %1</source>
        <translation>调整 %1 的宽度</translation>
    </message>
    <message>
        <source>Redimensionar alto %1</source>
        <translation>调整 %1 的高度</translation>
    </message>
</context>
<context>
    <name>VCMapSvgEditView</name>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Importar imagen svg</source>
        <translation>导入 SVG 图像</translation>
    </message>
    <message>
        <source>Exportar imagen svg</source>
        <translation>导出 SVG 图像</translation>
    </message>
    <message>
        <source>Imágenes SVG (*.svg)</source>
        <translation>SVG 图像 (*.svg)</translation>
    </message>
    <message>
        <source>No se ha podido leer %1: %2</source>
        <translation>无法读取 %1：%2</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>无法写入 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCMapTuboEditView</name>
    <message>
        <source>Tubos de lista</source>
        <translation>列表管道</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>记录管道</translation>
    </message>
    <message>
        <source>Nuevo capilar</source>
        <translation>新建映射</translation>
    </message>
    <message>
        <source>Borrar capilar</source>
        <translation>删除映射</translation>
    </message>
    <message>
        <source>Capilares automaticos</source>
        <translation>自动映射</translation>
    </message>
    <message>
        <source>Capilares automáticos</source>
        <translation>自动映射</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>No existe la tabla asociada o la tabla de destino</source>
        <translation>关联表或目标表不存在</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaCamposPage</name>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>移除</translation>
    </message>
    <message>
        <source>Añadir todos</source>
        <translation>全部添加</translation>
    </message>
    <message>
        <source>Quitar todos</source>
        <translation>全部移除</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Campos disponibles:</source>
        <translation>可用字段：</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaWizard</name>
    <message>
        <source>Asistente de nueva rejilla</source>
        <translation>新建表格向导</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>表：</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Alta:</source>
        <translation>新增：</translation>
    </message>
    <message>
        <source>Modificación:</source>
        <translation>修改：</translation>
    </message>
    <message>
        <source>Baja:</source>
        <translation>删除：</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>系统调色板（活动颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>系统调色板（禁用颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>系统调色板（非活动颜色）</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>预览</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la rejilla:</source>
        <translation>单击“完成”以创建表格：</translation>
    </message>
</context>
<context>
    <name>VCNuevoChartWizard</name>
    <message>
        <source>Asistente de nuevo gráfico</source>
        <translation>新建图表向导</translation>
    </message>
    <message>
        <source>Tipo de gráfico</source>
        <translation>图表类型</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>类别</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
</context>
</TS>
