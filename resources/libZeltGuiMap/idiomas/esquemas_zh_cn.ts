<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCEsquemaScene</name>
    <message>
        <source>%1 de un %2</source>
        <translation>%2的%1</translation>
    </message>
    <message>
        <source>Enlace cancelado</source>
        <translation>链接已取消</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un nodo tabla</source>
        <translation>请在表节点上释放</translation>
    </message>
    <message>
        <source>¿Confirma el auto-enlace de %1?</source>
        <translation>确认将 %1 链接到其自身吗？</translation>
    </message>
    <message>
        <source>Enlace entre tablas</source>
        <translation>表之间的链接</translation>
    </message>
    <message>
        <source>El proyecto de la tabla %1 no está bloqueado</source>
        <translation>表 %1 所在的项目未锁定</translation>
    </message>
    <message>
        <source>%1 no es una tabla maestra</source>
        <translation>%1 不是主表</translation>
    </message>
    <message>
        <source>El proyecto de %1 no hereda el de %2</source>
        <translation>%1 所在的项目未继承 %2 所在的项目</translation>
    </message>
</context>
<context>
    <name>VCMapEsquemaEditView</name>
    <message>
        <source>Mover</source>
        <translation>移动</translation>
    </message>
    <message>
        <source>Edición de tablas</source>
        <translation>编辑表</translation>
    </message>
    <message>
        <source>Crear tabla</source>
        <translation>创建表</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Mano</source>
        <translation>抓手</translation>
    </message>
    <message>
        <source>Crear enlace plural</source>
        <translation>创建明细链接</translation>
    </message>
    <message>
        <source>Crear enlace singular</source>
        <translation>创建单记录链接</translation>
    </message>
    <message>
        <source>Puntero ratón: %1</source>
        <translation>鼠标指针：%1</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>关系图</translation>
    </message>
    <message>
        <source>Eliminar item</source>
        <translation>删除项</translation>
    </message>
    <message>
        <source>Levantar al frente</source>
        <translation>置于顶层</translation>
    </message>
    <message>
        <source>Home</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Hundir al fondo</source>
        <translation>置于底层</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Itálica</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Color fuente</source>
        <translation>字体颜色</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>背景颜色</translation>
    </message>
    <message>
        <source>Aplicar efectos al imprimir</source>
        <translation>打印时应用效果</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Modificar fuente</source>
        <translation>修改字体</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>无法打印关系图</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>无法写入 %1：%2</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>打印文件 (*.pdf *.ps)</translation>
    </message>
    <message>
        <source>Añadir nodo tabla</source>
        <translation>添加表节点</translation>
    </message>
    <message>
        <source>Añadir dibujo</source>
        <translation>添加图片</translation>
    </message>
    <message>
        <source>Añadir imagen svg</source>
        <translation>添加 SVG 图像</translation>
    </message>
    <message>
        <source>Añadir proceso</source>
        <translation>添加过程</translation>
    </message>
    <message>
        <source>Añadir texto</source>
        <translation>添加文本</translation>
    </message>
</context>
<context>
    <name>VCNuevaTablaWizard</name>
    <message>
        <source>Alfabético</source>
        <translation>字母顺序</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>备注</translation>
    </message>
    <message>
        <source>Foto</source>
        <translation>照片</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>电话</translation>
    </message>
    <message>
        <source>Índice alfabético</source>
        <translation>字母顺序索引</translation>
    </message>
    <message>
        <source>Índice de palabras</source>
        <translation>单词索引</translation>
    </message>
    <message>
        <source>Índice de trozos de palabras</source>
        <translation>单词片段索引</translation>
    </message>
    <message>
        <source>Nombre plural:</source>
        <translation>复数名称：</translation>
    </message>
    <message>
        <source>Nombre singular:</source>
        <translation>单数名称：</translation>
    </message>
    <message>
        <source>Tipo de tabla:</source>
        <translation>表类型：</translation>
    </message>
    <message>
        <source>Maestro normal con clave numérica</source>
        <translation>带数字键的普通主表</translation>
    </message>
    <message>
        <source>Submaestro</source>
        <translation>子主表</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>带树形键的主表</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>历史表</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>扩展主表</translation>
    </message>
    <message>
        <source>Tabla de datos padre:</source>
        <translation>父数据表：</translation>
    </message>
    <message>
        <source>Longitud / Rango</source>
        <translation>长度 / 范围</translation>
    </message>
    <message>
        <source>&amp;Numeración automática</source>
        <translation>自动编号(&amp;N)</translation>
    </message>
    <message>
        <source>1 bytes - 255</source>
        <translation>1 字节 - 255</translation>
    </message>
    <message>
        <source>2 bytes - 65.535</source>
        <translation>2 字节 - 65,535</translation>
    </message>
    <message>
        <source>3 bytes - 16,7 millones</source>
        <translation>3 字节 - 1670 万</translation>
    </message>
    <message>
        <source>4 bytes - 4.000 millones</source>
        <translation>4 字节 - 40 亿</translation>
    </message>
    <message>
        <source>2 bytes - 1 a 3 caracteres</source>
        <translation>2 字节 - 1 至 3 个字符</translation>
    </message>
    <message>
        <source>4 bytes - 1 a 6</source>
        <translation>4 字节 - 1 至 6</translation>
    </message>
    <message>
        <source>6 bytes - 1 a 9</source>
        <translation>6 字节 - 1 至 9</translation>
    </message>
    <message>
        <source>8 bytes - 1 a 12</source>
        <translation>8 字节 - 1 至 12</translation>
    </message>
    <message>
        <source>Otros índices</source>
        <translation>其他索引</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>单词</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>单词片段</translation>
    </message>
    <message>
        <source>Datos de la descripción</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Campos a crear</source>
        <translation>要创建的字段</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Tablas maestras:</source>
        <translation>主表：</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la tabla:</source>
        <translation>单击“完成”以创建表：</translation>
    </message>
    <message>
        <source>Asistente de nueva tabla</source>
        <translation>新建表向导</translation>
    </message>
    <message>
        <source>Datos de la clave</source>
        <translation>键</translation>
    </message>
    <message>
        <source>Nombre del campo:</source>
        <translation>字段名称：</translation>
    </message>
    <message>
        <source>Nombre del indice:</source>
        <translation>索引名称：</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>代码</translation>
    </message>
</context>
</TS>
