<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>%1:	%2</source>
        <translation>%1:	%2</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Error de comunicación con %1. Operación: %2</source>
        <translation>与 %1 通信出错。操作：%2</translation>
    </message>
</context>
<context>
    <name>VCContenedorMapObjetos</name>
    <message>
        <source>Hay %1 %2: no se pueden guardar más de 65535</source>
        <translation>有 %1 个%2：最多只能保存 65535 个</translation>
    </message>
</context>
<context>
    <name>VCEnumList</name>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
</context>
<context>
    <name>VCGestorMensajes</name>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Error cargando mensajes del servidor. Tamaño excesivo, no se han descargado todos.</source>
        <translation>加载服务器消息出错。内容过大，未全部下载。</translation>
    </message>
</context>
<context>
    <name>VCGestorPaletas</name>
    <message>
        <source>Texto ventana</source>
        <translation>窗口文本</translation>
    </message>
    <message>
        <source>Boton</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Luz</source>
        <translation>亮色</translation>
    </message>
    <message>
        <source>Media luz</source>
        <translation>中亮色</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>暗色</translation>
    </message>
    <message>
        <source>Medio</source>
        <translation>中间色</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Texto brillante</source>
        <translation>高亮文本</translation>
    </message>
    <message>
        <source>Texto boton</source>
        <translation>按钮文本</translation>
    </message>
    <message>
        <source>Base</source>
        <translation>基色</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>窗口</translation>
    </message>
    <message>
        <source>Sombra</source>
        <translation>阴影</translation>
    </message>
    <message>
        <source>Resaltado</source>
        <translation>选中背景</translation>
    </message>
    <message>
        <source>Texto resaltado</source>
        <translation>选中文本</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>链接</translation>
    </message>
    <message>
        <source>Enlace visitado</source>
        <translation>已访问链接</translation>
    </message>
    <message>
        <source>Base alternativo</source>
        <translation>交替基色</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Base tooltip</source>
        <translation>提示背景</translation>
    </message>
    <message>
        <source>Texto tooltip</source>
        <translation>提示文本</translation>
    </message>
    <message>
        <source>%1%2%3</source>
        <translation>%1%2%3</translation>
    </message>
</context>
<context>
    <name>VCImagen</name>
    <message>
        <source>Monocromo (1bpp)</source>
        <translation>单色 (1bpp)</translation>
    </message>
    <message>
        <source>Paleta personalizada (8bpp)</source>
        <translation>自定义调色板 (8bpp)</translation>
    </message>
    <message>
        <source>RGB (32bpp)</source>
        <translation>RGB (32bpp)</translation>
    </message>
    <message>
        <source>RGB con transparencia (32bpp)</source>
        <translation>带透明度的 RGB (32bpp)</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>图像</translation>
    </message>
</context>
<context>
    <name>VCMapObjeto</name>
    <message>
        <source>Privado</source>
        <translation>私有</translation>
    </message>
    <message>
        <source>Heredable</source>
        <translation>可继承</translation>
    </message>
    <message>
        <source>Arrastrable para copiar</source>
        <translation>可拖动复制</translation>
    </message>
    <message>
        <source>Arrastrable para mover</source>
        <translation>可拖动移动</translation>
    </message>
    <message>
        <source>Ejecutable en remoto</source>
        <translation>可远程执行</translation>
    </message>
    <message>
        <source>Accesible web</source>
        <translation>可通过网络访问</translation>
    </message>
    <message>
        <source>Bloqueo duro</source>
        <translation>强锁定</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Simple-click dispara</source>
        <translation>单击触发</translation>
    </message>
    <message>
        <source>Debug: punto interrupción</source>
        <translation>调试：断点</translation>
    </message>
    <message>
        <source>Solo una rama abierta</source>
        <translation>只展开一个分支</translation>
    </message>
    <message>
        <source>Sin barra de título (solo diálogos)</source>
        <translation>无标题栏（仅对话框）</translation>
    </message>
    <message>
        <source>Sin menú de sistema</source>
        <translation>无系统菜单</translation>
    </message>
    <message>
        <source>Sin botón minimizar</source>
        <translation>无最小化按钮</translation>
    </message>
    <message>
        <source>Sin botón maximizar</source>
        <translation>无最大化按钮</translation>
    </message>
    <message>
        <source>Sin botón cerrar</source>
        <translation>无关闭按钮</translation>
    </message>
    <message>
        <source>Retardo señal valueChanged</source>
        <translation>valueChanged 信号延迟</translation>
    </message>
    <message>
        <source>El proyecto %1 no tiene %2 %3</source>
        <translation>项目 %1 没有%2 %3</translation>
    </message>
    <message>
        <source>%1 inexistente</source>
        <translation>%1 不存在</translation>
    </message>
    <message>
        <source>%1
Parte nº %2 inexistente: %3</source>
        <translation>%1
第 %2 部分不存在：%3</translation>
    </message>
    <message>
        <source>%1 %2 no heredado</source>
        <translation>%1 %2 未继承</translation>
    </message>
    <message>
        <source>%1 inexistente: %2</source>
        <translation>%1 不存在：%2</translation>
    </message>
    <message>
        <source>sin tabla</source>
        <translation>无表</translation>
    </message>
    <message>
        <source>Tabla inexistente: %2</source>
        <translation>表不存在：%2</translation>
    </message>
    <message>
        <source>Sin objeto</source>
        <translation>无对象</translation>
    </message>
    <message>
        <source>Nº %1 / %2</source>
        <translation>第 %1 / %2</translation>
    </message>
    <message>
        <source>inexistente</source>
        <translation>不存在</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>El campo interviene en esta fórmula o en la de uno de los campos que intervienen (recursivo)</source>
        <translation>该字段参与此公式或其所含字段的公式（递归）</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Las %1 primeras partes han de ser de la misma longitud</source>
        <translation>前 %1 个部分的长度必须相同</translation>
    </message>
    <message>
        <source>Tabla inexistente %1</source>
        <translation>表 %1 不存在</translation>
    </message>
    <message>
        <source>El campo ha de apuntar a la tabla %1</source>
        <translation>字段必须指向表 %1</translation>
    </message>
    <message>
        <source>la tabla del subformulario no es la adecuada</source>
        <translation>子表单的表不合适</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la búsqueda</source>
        <translation>与查找不属于同一个表</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la lupa</source>
        <translation>与筛选器不属于同一个表</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que el localizador</source>
        <translation>与定位器不属于同一个表</translation>
    </message>
    <message>
        <source>La señal Contents Changed del control Visor HTML está obsoleta</source>
        <translation>HTML 查看器的 Contents Changed 信号已废弃</translation>
    </message>
    <message>
        <source>El grupo de comandos APIKOR está obsoleto aunque todavía operativo.</source>
        <translation>APIKOR 命令组已废弃，但仍可使用。</translation>
    </message>
    <message>
        <source>El grupo de comandos Scripts está obsoleto aunque todavía operativo.</source>
        <translation>Scripts 命令组已废弃，但仍可使用。</translation>
    </message>
    <message>
        <source>El comando en stock para acciones Página web con inspector está obsoleto</source>
        <translation>预置操作“带检查器的网页”已废弃</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>Tabla asociada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>No puede usarse con este origen: %1</source>
        <translation>不能用于此来源：%1</translation>
    </message>
</context>
<context>
    <name>VCFont</name>
    <message>
        <source>, negrita</source>
        <translation>，粗体</translation>
    </message>
    <message>
        <source>, cursiva</source>
        <translation>，斜体</translation>
    </message>
    <message>
        <source>, tachado</source>
        <translation>，删除线</translation>
    </message>
    <message>
        <source>, subrayado</source>
        <translation>，下划线</translation>
    </message>
    <message>
        <source>Sistema%1%2</source>
        <translation>系统%1%2</translation>
    </message>
</context>
</TS>
