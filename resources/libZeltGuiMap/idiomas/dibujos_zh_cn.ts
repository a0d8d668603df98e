<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>lapiz</source>
        <translation>铅笔</translation>
    </message>
    <message>
        <source>pincel</source>
        <translation>画笔</translation>
    </message>
    <message>
        <source>rellenar con color</source>
        <translation>填充颜色</translation>
    </message>
    <message>
        <source>goma de borrar</source>
        <translation>橡皮擦</translation>
    </message>
    <message>
        <source>rectangulo</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>importar imagen</source>
        <translation>导入图像</translation>
    </message>
    <message>
        <source>cambiar formato</source>
        <translation>更改格式</translation>
    </message>
    <message>
        <source>cambiar propiedades</source>
        <translation>更改属性</translation>
    </message>
    <message>
        <source>espejo horizontal</source>
        <translation>水平翻转</translation>
    </message>
    <message>
        <source>espejo vertical</source>
        <translation>垂直翻转</translation>
    </message>
    <message>
        <source>girar 90 grados a la izquierda</source>
        <translation>向左旋转 90 度</translation>
    </message>
    <message>
        <source>girar 90 grados a la derecha</source>
        <translation>向右旋转 90 度</translation>
    </message>
    <message>
        <source>pegar imagen</source>
        <translation>粘贴图像</translation>
    </message>
    <message>
        <source>cortar imagen</source>
        <translation>剪切图像</translation>
    </message>
</context>
<context>
    <name>VCDlgPropertyImage</name>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Resolución: %1 x %2
Número de colores: %3</source>
        <translation>分辨率：%1 x %2
颜色数：%3</translation>
    </message>
</context>
<context>
    <name>VCImageEditor</name>
    <message>
        <source>Herramientas</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Lapiz</source>
        <translation>铅笔</translation>
    </message>
    <message>
        <source>Pincel</source>
        <translation>画笔</translation>
    </message>
    <message>
        <source>Rellenar con color</source>
        <translation>填充颜色</translation>
    </message>
    <message>
        <source>Goma</source>
        <translation>橡皮擦</translation>
    </message>
    <message>
        <source>Seleccionar color</source>
        <translation>选取颜色</translation>
    </message>
    <message>
        <source>Rectangulo</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>放大镜</translation>
    </message>
    <message>
        <source>Color izquierdo</source>
        <translation>左键颜色</translation>
    </message>
    <message>
        <source>Color derecho</source>
        <translation>右键颜色</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Importar imagen</source>
        <translation>导入图像</translation>
    </message>
    <message>
        <source>Exportar imagen</source>
        <translation>导出图像</translation>
    </message>
    <message>
        <source>Espejo horizontal</source>
        <translation>水平翻转</translation>
    </message>
    <message>
        <source>Espejo vertical</source>
        <translation>垂直翻转</translation>
    </message>
    <message>
        <source>Girar 90 izquierda</source>
        <translation>向左旋转 90 度</translation>
    </message>
    <message>
        <source>Girar 90 &amp;derecha</source>
        <translation>向右旋转 90 度(&amp;R)</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Ampliar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>实际大小</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>网格</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Mueve al portapapeles la selección</source>
        <translation>将所选内容移到剪贴板</translation>
    </message>
    <message>
        <source>Copia al portapapeles la selección</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>Pega el contenido del portapapeles</source>
        <translation>粘贴剪贴板的内容</translation>
    </message>
    <message>
        <source>No se ha podido importar la imagen</source>
        <translation>无法导入图像</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>No se ha podido exportar la imagen</source>
        <translation>无法导出图像</translation>
    </message>
    <message>
        <source>Color transparente</source>
        <translation>透明色</translation>
    </message>
</context>
<context>
    <name>VCImageEditorCanvas</name>
    <message>
        <source>Atención</source>
        <translation>注意</translation>
    </message>
    <message>
        <source>&amp;Aceptar</source>
        <translation>确定(&amp;O)</translation>
    </message>
    <message>
        <source>El color especificado no pertenece a la paleta de colores de esta imagen</source>
        <translation>指定的颜色不在此图像的调色板中</translation>
    </message>
    <message>
        <source>No se ha podido crear una imagen de ese tamaño</source>
        <translation>无法创建该尺寸的图像</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDeshacer</name>
    <message>
        <source>Deshacer</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>重做</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDlg</name>
    <message>
        <source>Editor de imágenes</source>
        <translation>图像编辑器</translation>
    </message>
</context>
<context>
    <name>VCPropertyImageModel</name>
    <message>
        <source>Ancho</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>高度</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色数</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
</context>
<context>
    <name>VImageEdit</name>
    <message>
        <source>Estirar / Encoger</source>
        <translation>拉伸 / 收缩</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>按比例但不放大</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>按比例</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Tamaño original centrado</source>
        <translation>原始大小居中</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Editar imagen</source>
        <translation>编辑图像</translation>
    </message>
    <message>
        <source>Activar cámara</source>
        <translation>启动相机</translation>
    </message>
    <message>
        <source>Hacer foto</source>
        <translation>拍照</translation>
    </message>
    <message>
        <source>Salir del modo cámara</source>
        <translation>退出相机模式</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>手动</translation>
    </message>
    <message>
        <source>Retrato</source>
        <translation>人像</translation>
    </message>
    <message>
        <source>Noche</source>
        <translation>夜景</translation>
    </message>
    <message>
        <source>Luz de fondo</source>
        <translation>逆光</translation>
    </message>
    <message>
        <source>Punto de mira</source>
        <translation>聚光</translation>
    </message>
    <message>
        <source>Deportes</source>
        <translation>运动</translation>
    </message>
    <message>
        <source>Nieve</source>
        <translation>雪景</translation>
    </message>
    <message>
        <source>Playa</source>
        <translation>海滩</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>大光圈</translation>
    </message>
    <message>
        <source>Pequeña</source>
        <translation>小光圈</translation>
    </message>
    <message>
        <source>Modo del fabricante</source>
        <translation>厂商模式</translation>
    </message>
    <message>
        <source>Exposición</source>
        <translation>曝光</translation>
    </message>
    <message>
        <source>Compensación de la exposición</source>
        <translation>曝光补偿</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>关</translation>
    </message>
    <message>
        <source>On</source>
        <translation>开</translation>
    </message>
    <message>
        <source>Red Eye Reduction</source>
        <translation>防红眼</translation>
    </message>
    <message>
        <source>Fill</source>
        <translation>补光</translation>
    </message>
    <message>
        <source>Torch</source>
        <translation>常亮</translation>
    </message>
    <message>
        <source>Video Light</source>
        <translation>摄像灯</translation>
    </message>
    <message>
        <source>Slow Sync Front Curtain</source>
        <translation>前帘慢速同步</translation>
    </message>
    <message>
        <source>Slow Sync Rear Curtain</source>
        <translation>后帘慢速同步</translation>
    </message>
    <message>
        <source>Flash</source>
        <translation>闪光灯</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Foto no guardada</source>
        <translation>照片未保存</translation>
    </message>
</context>
</TS>
